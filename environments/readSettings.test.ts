import local from './local.json';
import { madeUpRelease } from './madeUpRelease';
import production from './production.json';
import { readSettings } from './readSettings';

type Shell = Record<string, string | undefined>;

const release = (changes: Shell) => readSettings({ ...madeUpRelease, ...changes });

function listFaults(read: () => unknown) {
  try {
    read();
    return [];
  } catch (failure) {
    return String(failure).trim().split('\n  ').slice(1);
  }
}

/**
 * Production leaves these settings out instead of setting them to "false", because some of them
 * count as true whatever their value is.
 */
const notForProduction = [
  // Debugging, and recordings of test runs.
  ...['FEATURE_DEBUG_ENABLED', 'ENABLE_WEBVIEW_DEBUGGING', 'WEBVIEW_DEBUG_ENABLED'],
  ...['ADOBE_MARKETING_ID_URL', 'ADOBE_ORG_ID', 'BYPASS_CORVANE_REMOTE', 'BRANCH_TEST_DOMAIN'],
  ...['NETWORK_TRACKING_ENABLED', 'PERFORMANCE_API_ENABLED', 'PERFORMANCE_API_URL'],
  'CORRELATION_ID',
  // Stubs, personas and remote loading.
  ...['STUBBED_VANTOR_API_URL', 'STUBBED_IDENTITY_ACCESS_TOKEN', 'PERSONA_SERVER_URL'],
  ...['ENABLE_REMOTE_LOADING', 'KOVA_ARTIFACT_SERVICE_URL'],
  // The stand-in, simulated phones, the copy of the operator's site, and settings that are only read
  // in builds without vendor kits.
  ...[
    'STAND_IN_ORIGIN',
    'SIMULATED_PHONE',
    'SIMULATED_ESIM_SERVER_URL',
    'SITE_MIRROR_URL',
    'REMOTE_CONFIG_URL',
  ],
  ...['PERSONALISATION_URL', 'EVENT_STREAM_URL', 'PUSH_SERVICE_URL', 'CHAT_SERVICE_URL'],
];

test('production has every setting of "local", except those listed above', () => {
  const absent = Object.keys(local).filter((name) => !(name in production));
  expect(absent.sort()).toEqual([...notForProduction].sort());
});

test.each<[string, string | undefined, string]>([
  ['VANTOR_API_TOKEN', undefined, 'is missing'],
  ['ORVO_CONTENT_BNS_ENV', undefined, 'is missing'],
  ['VANTOR_API_TOKEN', ' ', 'is empty'],
  ['VANTOR_API_TOKEN', 'stand-in', 'belongs to the stand-in'],
  ['VANTOR_API_URL', 'http://api.operator.test', 'is not an https address'],
  ['OAUTH_ISSUER', 'https://', 'is not an https address'],
  ['PLAY_STORE_URL', 'itms-apps://apps.apple.com/app/id1', 'is not an https address'],
  ['TMS_API_URL', 'https://localhost:4000/traffic', 'points to localhost'],
  ['QELM_LOGGER_API_ENDPOINT', 'https://127.0.0.1/logs', 'points to localhost'],
  ['BRANCH_LIVE_DOMAIN', 'https://links.orvo.example/', 'points to ".example"'],
  ['LIVE_PERSON_AUTH_URL', 'http://chat.operator.test', 'is not an https address'],
  ['ORVO_URL_ORIGIN', 'https://www.operator.test', 'must end in "/"'],
  ['ORVO_CONTENT_BASE_URL', 'https://www.operator.test/', 'must not end in "/"'],
  ['OAUTH_ISSUER', 'https://identity.operator.test/', 'must not end in "/"'],
  ['BUILD_NUMBER', '10.1', 'is not a whole number'],
  ['SOURCEPOINT_PROPERTY_NAME_IOS', 'My app', 'may only contain letters, digits and ".:/-"'],
  ['GOOGLE_SERVICES_JSON', 'nowhere.json', 'is not the path of a file'],
])('rejects a release with %s = %p, because it %s', (name, text, fault) => {
  expect(listFaults(() => release({ [name]: text }))).toEqual([`${name} ${fault}`]);
});

test('lists all faults at once, without revealing any values', () => {
  const changes = { BUILD_NUMBER: undefined, OAUTH_ISSUER: 'http://secret', BRANCH_KEY: '' };
  expect(listFaults(() => release(changes))).toEqual([
    'BUILD_NUMBER is missing',
    'OAUTH_ISSUER is not an https address',
    'BRANCH_KEY is empty',
  ]);
});

test('environment variables cannot override the settings that production fixes or omits', () => {
  const meddling = {
    FEATURE_DEBUG_ENABLED: 'true',
    DEBUG_INTERCEPTOR_ENABLED: 'false',
    KOVA_BUILD_ENV: 'local',
    VENDOR_KITS: 'false',
    ORVO_CONTENT_ENV: 'dev',
  };
  expect(release(meddling)).toStrictEqual(release({}));
});

test('the app receives neither the account files nor the settings that were left out', () => {
  const { settings, accountFiles } = release({
    MEDALLIA_IOS_TOKEN: undefined,
    KOVA_EXPERIMENTAL_FEATURES: '',
  });

  expect(Object.keys(production).filter((name) => !(name in settings))).toEqual([
    'KOVA_EXPERIMENTAL_FEATURES',
    'GOOGLE_SERVICES_JSON',
    'GOOGLE_SERVICES_PLIST',
    'MEDALLIA_IOS_TOKEN',
  ]);
  expect(accountFiles.GOOGLE_SERVICES_JSON).toBe(madeUpRelease.GOOGLE_SERVICES_JSON);
});

test('"local" is the default, and environment variables can override it', () => {
  const build = readSettings({ SIMULATED_PHONE: 'ios', ADOBE_APP_ID: 'secret' });

  expect(build).toMatchObject({ hasKits: false, isProduction: false, isChosen: false });
  expect(build.settings).toEqual({ ...local, SIMULATED_PHONE: 'ios' });
});

test('an environment that switches the kits on needs their settings', () => {
  const faults = listFaults(() => readSettings({ VENDOR_KITS: 'true' }));
  expect(faults).toContain('ADOBE_APP_ID is missing');
  expect(faults).toContain('AIRSHIP_APP_KEY belongs to the stand-in');

  const names = faults.map((fault) => fault.split(' ')[0] ?? '');
  const supplied = Object.fromEntries(names.map((name) => [name, madeUpRelease[name]]));
  expect(readSettings({ VENDOR_KITS: 'true', ...supplied })).toMatchObject({
    hasKits: true,
    settings: { ADOBE_APP_ID: '1', VANTOR_API_URL: local.VANTOR_API_URL },
  });
});
