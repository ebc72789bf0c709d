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

// The app under test has version 10.0.0 and build number 42.
test.each<[string, object, AppStatus]>([
  ['compares versions as numbers', { force_upgrade_v3: '9.99.9' }, 'launchApp'],
  ['accepts the minimum version itself', { force_upgrade_v3: '10.0.0.42' }, 'launchApp'],
  ['compares build numbers too', { force_upgrade_v3: '10.0.0.43' }, 'shouldUpgrade'],
  ['ignores an invalid version', { force_upgrade_v3: '11.x' }, 'launchApp'],
  [
    'ignores the automatic minimum version without its flag',
    { minimum_supported_version: '10.1' },
    'launchApp',
  ],
  [
    'applies the automatic minimum version with its flag',
    { ...automatic, minimum_supported_version: '10.1' },
    'shouldUpgrade',
  ],
  [
    'does not block the app for a suggested update',
    { ...automatic, minimum_accepted_version: '11' },
    'launchApp',
  ],
  [
    'a required update comes before maintenance',
    { force_upgrade_v3: '11', ...maintenance },
    'shouldUpgrade',
  ],
  [
    'maintenance comes before heavy traffic',
    { ...maintenance, ...listening, ...restricted },
    'maintenanceMode',
  ],
  [
    'heavy traffic comes before the queue',
    { ...listening, ...restricted, ...queueing },
    'highTrafficMode',
  ],
  [
    'ignores a traffic limit unless the app listens to traffic management',
    { ...restricted, ...queueing },
    'waitingRoomMode',
  ],
  ['listening to traffic management alone does not block the app', listening, 'launchApp'],
  ['ignores a waiting room whose flag is a string', queue({ enabled: 'true' }), 'launchApp'],
])('%s', (_, values, status) => {
  Object.assign(remoteValues, values);
  expect(getRemoteConfigAppStatus()).toBe(status);
});
