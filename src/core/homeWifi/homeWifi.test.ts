import { ProductsCollection } from 'core/products';
import { setupStore } from 'core/store';
import { actions, type CorvaneState } from 'core/store/corvaneSlice';
import { buildSettings } from 'platform/buildSettings';
import { remoteValues } from 'platform/remoteConfig/memory';
import { getTimeElapsedCorvaneState } from './activationWindows';
import { areZtr40FeaturesEnabled } from './areZtr40FeaturesEnabled';
import { selectCorvaneState } from './selectCorvaneState';

function stateOf(facts: Partial<CorvaneState>) {
  const store = setupStore();
  store.dispatch(actions.setActivationState({ hubInPortfolio: true, ...facts }));
  return selectCorvaneState(store.getState());
}

const settings = { ...buildSettings };
afterEach(() => {
  Object.assign(buildSettings, settings);
  jest.restoreAllMocks();
});

test.each([
  { built: true, remote: true, bypass: false, isCustomer: true },
  { built: true, remote: false, bypass: false, isCustomer: false },
  { built: false, remote: true, bypass: false, isCustomer: false },
  { built: false, remote: false, bypass: true, isCustomer: true },
])(
  'whether a customer with a hub has home Wi-Fi, with the settings %j',
  ({ built, remote, bypass, isCustomer }) => {
    buildSettings.FEATURE_CORV_ENABLED = String(built);
    buildSettings.BYPASS_CORVANE_REMOTE = String(bypass);
    remoteValues.feature_flag_corvane = remote;
    expect(stateOf({}).isCorvaneCustomer).toBe(isCustomer);
    expect(stateOf({ hubInPortfolio: null }).isCorvaneCustomer).toBe(false);
  },
);

test('a single entitlement of the Wi-Fi pack means that the customer has it', () => {
  remoteValues.feature_flag_corvane = true;
  expect(stateOf({ entitlements: ['VIEW_GROUPS'] })).toMatchObject({
    hasWifiPack: true,
    showFeatureOnboarding: true,
    permissions: { canManageGroups: false },
  });
  expect(stateOf({ entitlements: ['CORE', 'MANAGE_PRIORITISED_DEVICES'] })).toMatchObject({
    hasWifiPack: false,
    showFeatureOnboarding: false,
    permissions: { hasCoreEntitlement: true },
  });
});

test('the Irish hub counts only if a remote setting enables it', () => {
  const products = new ProductsCollection([{ reference: 'HUB_ZTR40_ROI', status: 'PREACTIVE' }]);
  remoteValues.feature_flag_enable_roi_ztr40 = false;
  expect(areZtr40FeaturesEnabled(products)).toBe(false);
  remoteValues.feature_flag_enable_roi_ztr40 = true;
  expect(areZtr40FeaturesEnabled(products)).toBe(true);
});

const minutes = 60_000;
const days = 24 * 60 * minutes;
const ready = { corvAccountActivated: true, hubFirmwareSupported: true };
const pressed = { hasSeenHubActivationSuccessTile: true, hasSeenConnectDevicesScreen: false };

test.each<[string, number | null, Partial<CorvaneState>, object]>([
  [
    'never started',
    null,
    {},
    {
      elapsedActivationTime: Infinity,
      isLongWait: false,
      isHubActivating: false,
      hasActivationTimedOut: false,
    },
  ],
  ['after 19 minutes', 19 * minutes, {}, { shouldPoll: true, isLongWait: false }],
  ['a second after 19 minutes', 19 * minutes + 1000, {}, { shouldPoll: true, isLongWait: true }],
  ['after 29 minutes', 29 * minutes, {}, { shouldPoll: true, hasActivationTimedOut: false }],
  [
    'a second after 29 minutes',
    29 * minutes + 1000,
    {},
    { shouldPoll: false, hasActivationTimedOut: true },
  ],
  [
    'timed out without a hub in the portfolio',
    30 * minutes,
    { hubInPortfolio: false },
    { hasActivationTimedOut: true },
  ],
  ['a clock that was set back', -60 * minutes, {}, { shouldPoll: true, isLongWait: false }],
  ['old firmware', minutes, { corvAccountActivated: true }, { shouldPoll: true }],
  [
    'ready, on the seventh day',
    7 * days - minutes,
    ready,
    { isHubActivating: false, showActivatedTile: true, isFeatureOnboardingAvailable: false },
  ],
  [
    'ready, on the eighth day',
    7 * days,
    ready,
    { isWithinPostActivationWindow: false, isFeatureOnboardingAvailable: true },
  ],
  [
    'after the tile was pressed',
    days,
    { ...ready, userInteractions: pressed },
    { showActivatedTile: false, isFeatureOnboardingAvailable: true },
  ],
  ['without stored flags', days, { ...ready, userInteractions: {} }, { showActivatedTile: false }],
  ['after two weeks', 14 * days, ready, { isFeatureOnboardingAvailable: false }],
])('shows the right stage of the hub’s activation: %s', (_, elapsed, facts, windows) => {
  const now = new Date(2027, 0, 20).getTime();
  jest.spyOn(Date, 'now').mockReturnValue(now);
  const hubActivationStartTime = elapsed === null ? null : now - elapsed;
  expect(getTimeElapsedCorvaneState(stateOf({ ...facts, hubActivationStartTime }))).toMatchObject(
    windows,
  );
});
