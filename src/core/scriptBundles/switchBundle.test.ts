import { shownAlerts } from 'platform/alert/memory';
import { buildSettings } from 'platform/buildSettings';
import { bundleLoader } from 'platform/bundleLoader';
import {
  getStoredBundlePrNumber,
  setStoredBundlePrNumber,
  switchBundleByLaunchArguments,
} from './switchBundle';

const settings = { ...buildSettings };
let load: jest.SpyInstance;

beforeEach(async () => {
  Object.assign(buildSettings, settings);
  shownAlerts.length = 0;
  load = jest.spyOn(bundleLoader, 'updateScriptBundle');
  await setStoredBundlePrNumber('7');
});

function launchWith(...given: string[]) {
  jest.spyOn(bundleLoader, 'getLaunchArguments').mockResolvedValueOnce(given);
  return switchBundleByLaunchArguments();
}

test('loads the scripts of the first pull request in the arguments, and only once', async () => {
  expect(await launchWith('-debug', 'pr=123=4', 'pr=9')).toBe('ok');
  expect(await launchWith('pr=123')).toBe('ok');
  expect(load.mock.calls).toEqual([
    ['https://artifacts.orvo.example/script-bundle?platform=ios&pr=123'],
  ]);
});

test.each([
  [[], []],
  [['-debug'], ['Failed to load bundle: No pr found in launch arguments']],
])('keeps the app’s own scripts for the arguments %j', async (given, titles) => {
  expect(await launchWith(...given)).toBe('no-pr-arguments-found');
  expect(shownAlerts.map(({ title }) => title)).toEqual(titles);
});

test('retries a failed download at the next start', async () => {
  load.mockRejectedValueOnce(new Error('No such bundle'));
  expect(await launchWith('pr=123')).toBe('failed');
  expect(shownAlerts).toMatchObject([{ title: 'Failed to load bundle: No such bundle' }]);
  expect(await getStoredBundlePrNumber()).toBe('');
});

test.each([
  ['for a number with other characters', 'pr=1/../2', {}],
  ['over unencrypted http', 'pr=1', { KOVA_ARTIFACT_SERVICE_URL: 'http://artifacts.orvo.example' }],
  ['in production', 'pr=1', { KOVA_BUILD_ENV: 'production' }],
])('does not load a script bundle %s', async (_, argument, changed) => {
  Object.assign(buildSettings, changed);
  expect(await launchWith(argument)).toBe('failed');
  expect(load).not.toHaveBeenCalled();
});
