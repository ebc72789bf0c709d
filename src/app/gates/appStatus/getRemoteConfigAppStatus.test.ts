import type { AppStatus } from 'core/store/appStatusSlice';
import { remoteValues } from 'platform/remoteConfig/memory';
import { getRemoteConfigAppStatus } from './getRemoteConfigAppStatus';

const queue = (settings: object) => ({
  waiting_room: JSON.stringify({ waitTimeMins: 5, exemptTimeMins: 5, message: 'Hi', ...settings }),
});
const queueing = queue({ enabled: true });
const maintenance = { show_maintenance_mode: true };
const listening = { listen_to_traffic_management_service: true };
const restricted = { enable_traffic_management_service_restricted_mode: true };
const automatic = { feature_flag_enable_automatic_update_prompt: true };

afterEach(() => {
  for (const key of Object.keys(remoteValues)) delete remoteValues[key];
});

// The app is version 10.0.0, build 42.
test.each<[string, object, AppStatus]>([
  ['versions are compared as numbers', { force_upgrade_v3: '9.99.9' }, 'launchApp'],
  ['the oldest version allowed is allowed', { force_upgrade_v3: '10.0.0.42' }, 'launchApp'],
  ['a later build counts', { force_upgrade_v3: '10.0.0.43' }, 'shouldUpgrade'],
  ['an unreadable version locks nobody out', { force_upgrade_v3: '11.x' }, 'launchApp'],
  ['a minimum version needs its flag', { minimum_supported_version: '10.1' }, 'launchApp'],
  ['and then holds', { ...automatic, minimum_supported_version: '10.1' }, 'shouldUpgrade'],
  [
    'a suggested update blocks nothing',
    { ...automatic, minimum_accepted_version: '11' },
    'launchApp',
  ],
  ['an upgrade outranks maintenance', { force_upgrade_v3: '11', ...maintenance }, 'shouldUpgrade'],
  [
    'maintenance outranks traffic',
    { ...maintenance, ...listening, ...restricted },
    'maintenanceMode',
  ],
  ['traffic outranks the queue', { ...listening, ...restricted, ...queueing }, 'highTrafficMode'],
  [
    'a traffic limit counts only while we listen',
    { ...restricted, ...queueing },
    'waitingRoomMode',
  ],
  ['listening alone limits nothing', listening, 'launchApp'],
  ['a text does not open the waiting room', queue({ enabled: 'true' }), 'launchApp'],
])('%s', (_, values, status) => {
  Object.assign(remoteValues, values);
  expect(getRemoteConfigAppStatus()).toBe(status);
});
