import { firebaseDefaults, readGranularMaintenance, readHomeScreenAlert } from 'config/remote';
import { readBrowserConfirmations, readDeepLinkExceptions, readDeepLinkRedirects } from './links';
import { readConsentIds, readNames, readOneTimeHighlights } from './names';
import { readUmlautConfig, UmlautConfigDefault } from './networkQuality';
import { defaultBroadbandProspectConfig, readProspectFeatures } from './prospectFeatures';
import { readScreenContent } from './screenContent';
import { compileRules, defaultURLObfuscationRules, serializeRules } from './urlRules';
import { defaultWaitingRoomConfig, readWaitingRoom } from './waitingRoom';

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

const prospect = (text: string) => readProspectFeatures(text, defaultBroadbandProspectConfig);
const umlaut = (text: string) => readUmlautConfig(text, () => {});
const queue = { enabled: true, exemptTimeMins: 5, waitTimeMins: 10, message: 'Soon' };
const texts = { heading: 'Back soon', subHeading: 'We are at work', body: 'Come back at six' };
const { vip: _, ...sixHubs } = JSON.parse(firebaseDefaults.granular_maintenance_mode);

test.each<[string, (text: string) => unknown, unknown, unknown]>([
  ['some prospect sections', prospect, { gaming: true }, { gaming: true }],
  ['prospect sections that are all off', prospect, { hero: false }, defaultBroadbandProspectConfig],
  ['prospect sections in quotes', prospect, { hero: 'false', gaming: 'TRUE' }, { gaming: true }],
  ['a list of prospect sections', prospect, [true], defaultBroadbandProspectConfig],
  ['a complete waiting room', readWaitingRoom, queue, queue],
  ['an incomplete waiting room', readWaitingRoom, { enabled: true }, defaultWaitingRoomConfig],
  [
    'a waiting room with a time in quotes',
    readWaitingRoom,
    { ...queue, waitTimeMins: '20' },
    { ...queue, waitTimeMins: '20' },
  ],
  [
    'a waiting room with a time that is no number',
    readWaitingRoom,
    { ...queue, waitTimeMins: '10 minutes' },
    defaultWaitingRoomConfig,
  ],
  [
    'a waiting room with an empty time',
    readWaitingRoom,
    { ...queue, exemptTimeMins: '' },
    defaultWaitingRoomConfig,
  ],
  [
    'a waiting room with a message in two languages',
    readWaitingRoom,
    { ...queue, message: { en: 'Soon', ga: 'Go luath' } },
    defaultWaitingRoomConfig,
  ],
  ['a missing waiting room', readWaitingRoom, null, defaultWaitingRoomConfig],
  [
    'maintenance settings that lack a hub',
    (text) => readGranularMaintenance(text).home.maintenanceModeEnabled,
    { ...sixHubs, home: { maintenanceModeEnabled: true } },
    false,
  ],
  [
    'maintenance settings of the wrong type',
    (text) => readGranularMaintenance(text).tv,
    { ...sixHubs, vip: {}, tv: { maintenanceModeEnabled: 'false', message: { en: 'Soon' } } },
    { maintenanceModeEnabled: false, ctas: [] },
  ],
  [
    'maintenance that is switched on by a text',
    (text) => readGranularMaintenance(text).tv.maintenanceModeEnabled,
    { ...sixHubs, vip: {}, tv: { maintenanceModeEnabled: 'true' } },
    true,
  ],
  [
    'maintenance that is switched on by a number',
    (text) => readGranularMaintenance(text).tv.maintenanceModeEnabled,
    { ...sixHubs, vip: {}, tv: { maintenanceModeEnabled: 1 } },
    true,
  ],
  [
    'maintenance that is switched off by a text',
    (text) => readGranularMaintenance(text).tv.maintenanceModeEnabled,
    { ...sixHubs, vip: {}, tv: { maintenanceModeEnabled: 'False' } },
    false,
  ],
  [
    'measurement settings without a cohort',
    umlaut,
    { enabled: true },
    { ...UmlautConfigDefault, enabled: true, productHoldings: [] },
  ],
  ['measurement settings of the wrong type', umlaut, 'on', UmlautConfigDefault],
  [
    'measurement settings that name one permission instead of a list',
    umlaut,
    { ...UmlautConfigDefault, enabled: 'false', permissions: 'phone' },
    UmlautConfigDefault,
  ],
  ['screen texts without buttons', readScreenContent, texts, { ...texts, ctas: [] }],
  [
    'screen texts with an incomplete button',
    readScreenContent,
    { ...texts, ctas: [{ text: 'Help' }, null] },
    { ...texts, ctas: [] },
  ],
  [
    'screen texts with two pictures',
    readScreenContent,
    { ...texts, url: ['a.png', 'b.png'] },
    { ...texts, ctas: [] },
  ],
  ['screen texts without a body', readScreenContent, { ...texts, body: '' }, undefined],
  ['an empty home alert', readHomeScreenAlert, {}, undefined],
  ['names mixed with other values', readNames, ['a', '', 5, null, 'b'], ['a', 'b']],
  ['names of the wrong type', readNames, { a: 'a' }, []],
  ['deep-link exceptions', readDeepLinkExceptions, { a: '/help', b: '' }, ['/help']],
  [
    'the alert before the browser opens, with a list of paths',
    readBrowserConfirmations,
    [{ path: ['/watch/*', '/live/*'], title: 'Watch?', hideAlert: 'false' }],
    [{ title: 'Watch?' }],
  ],
  ['a redirect without a target', readDeepLinkRedirects, [{ pathOrigin: '/a' }], []],
  ['consent ids', readConsentIds, { branchID: 'b1', umlautID: 7 }, { branchID: 'b1' }],
  ['highlights', readOneTimeHighlights, { tv: ['a'] }, { tv: ['a'] }],
  ['highlights of an unknown hub', readOneTimeHighlights, { tv: ['a'], radio: ['b'] }, {}],
])('parses %s', (_name, read, document, expected) => {
  expect(read(JSON.stringify(document))).toEqual(expected);
});

test('accepts a comma after the last item, and spaces around strings', () => {
  expect(readNames('["orvo.example ", ",]",\n]')).toEqual(['orvo.example', ',]']);
  expect(umlaut('{ "enabled": true, }').enabled).toBe(true);
});

test('returns the default and reports the failure if the text is not valid JSON', () => {
  const onFailure = jest.fn();
  expect(readUmlautConfig('{enabled', onFailure)).toEqual(UmlautConfigDefault);
  expect(onFailure).toHaveBeenCalledWith(expect.any(SyntaxError));
});

test.each([
  ['is not valid JSON', 'hunter2', /^Unexpected token/],
  ['has the wrong type', '{"password":"hunter2"}', /^Unexpected type$/],
])('warns about a text that %s, but does not quote it', (_, text, reason) => {
  expect(readNames(text)).toEqual([]);
  const [where, failure] = jest.mocked(console.warn).mock.lastCall ?? [];
  expect(where).toBe('JSON.parse failed in readNames');
  expect(failure).toMatch(reason);
  expect(failure).not.toContain('hunter2');
});

describe('address rules', () => {
  it('can be serialised and parsed without loss', () => {
    const rules = [
      ...defaultURLObfuscationRules,
      { query_parameter: 'id', if_matching: /\/bill/i },
    ];
    expect(compileRules(serializeRules(rules))).toEqual({ rules, errors: [] });
  });

  it.each(['', '{}', '["code"]', '[{"pattern":"/(/"}]', '[{"query_parameter":"a","pattern":"b"}]'])(
    'are all rejected if one is invalid: %s',
    (text) => expect(compileRules(text)).toEqual({ rules: [], errors: [expect.any(String)] }),
  );
});
