import { ScreenNames } from 'helpers/screens';
import type { DeviceFacts } from './deviceFacts';
import { decideButton, decideNextScreen } from './priorityButton';
import { decideStatusMessage } from './statusMessages';

const eligible: DeviceFacts = {
  reference: 'mac',
  deviceName: 'Laptop',
  prioritisedDeviceName: undefined,
  hasUserPrioritisedDevicesBefore: true,
  isPrioritisableType: true,
  isConnectedToExtender: false,
  isOffline: false,
  isPrioritised: false,
  isDowntimeActive: false,
  isPaused: false,
  isWiredConnection: false,
  isOtherDevicePrioritised: false,
};

const manage = '.managePrioritisation';
const prioritise = '.prioritiseDevice';

// Each set adds one condition, which takes precedence over all the earlier ones.
const downtime = { isDowntimeActive: true };
const paused = { ...downtime, isPaused: true };
const other = { ...paused, isOtherDevicePrioritised: true };
const kind = { ...other, isPrioritisableType: false };
const wired = { ...kind, isWiredConnection: true };
const offline = { ...wired, isOffline: true };
const first = { isPrioritised: true, isOtherDevicePrioritised: false };

test.each<[string | null, Partial<DeviceFacts>, string | undefined]>([
  [null, { isPaused: true, isConnectedToExtender: true }, prioritise],
  ['downtime-active', downtime, undefined],
  ['other-device-prioritised', other, undefined],
  ['not-prioritisable-type', kind, undefined],
  ['not-prioritisable-wired-connection', wired, undefined],
  ['not-prioritisable-offline', offline, undefined],
  [null, first, manage],
  ['prioritised-downtime', { ...downtime, ...first }, manage],
  ['prioritised-paused', { ...paused, ...first }, manage],
  ['prioritised-wired', { ...wired, ...first }, manage],
  ['prioritised-offline', { ...offline, ...first }, manage],
])('shows the message %s for %j', (message, facts, button) => {
  const device = { ...eligible, ...facts };
  expect([decideStatusMessage(device), decideButton(device)?.key]).toEqual([message, button]);
});

test.each<Partial<DeviceFacts>>([
  { isOffline: true },
  { isWiredConnection: true },
  { isPrioritisableType: false },
  { isOtherDevicePrioritised: true },
])('hides the button for %j', (facts) => {
  expect(decideButton({ ...eligible, ...facts })).toBeNull();
});

const onPod = { isConnectedToExtender: true };
const newcomer = { ...onPod, hasUserPrioritisedDevicesBefore: false };
const issues = ScreenNames.CORV_DEVICE_PRIORITISATION_ISSUES;
const deviceMacAddress = 'mac';

test.each<[string, Partial<DeviceFacts>, boolean, string, object]>([
  [
    'a prioritised device opens its management screen, even for a first-time user',
    { ...newcomer, isPrioritised: true },
    true,
    ScreenNames.CORV_MANAGE_DEVICE_PRIORITISATION,
    {},
  ],
  [
    'a first-time user sees the introduction before any issue',
    newcomer,
    true,
    ScreenNames.CORV_INTRODUCING_DEVICE_PRIORITISATION,
    { deviceMacAddress, isConnectedToExtender: true, isDowntimeActive: false },
  ],
  [
    'a weak signal takes precedence over a pod connection',
    onPod,
    true,
    issues,
    { issueType: 'weakSignal', deviceMacAddress },
  ],
  [
    'a pod connection is explained first',
    onPod,
    false,
    issues,
    { issueType: 'connectedToPod', deviceMacAddress },
  ],
  [
    'a device without issues opens the choice of a duration',
    {},
    false,
    ScreenNames.CORV_SELECT_PRIORITY_DURATION,
    { deviceMacAddress },
  ],
])('%s', (_, facts, isSignalWeak, screen, params) => {
  expect(decideNextScreen({ ...eligible, ...facts }, isSignalWeak)).toEqual({ screen, params });
});
