import { render, screen } from '@testing-library/react-native';
import { buildSettings } from 'platform/buildSettings';
import { bundleLoader } from 'platform/bundleLoader';
import { recorder } from 'platform/simulation/recorder';
import { Text } from 'react-native';
import { ScriptBundleSwitcher } from './ScriptBundleSwitcher';

const spyOnArguments = () => jest.spyOn(bundleLoader, 'getLaunchArguments');

const start = () =>
  render(
    <ScriptBundleSwitcher>
      <Text>The app</Text>
    </ScriptBundleSwitcher>,
  );

test('an ordinary build starts immediately', () => {
  const readArguments = spyOnArguments();
  start();
  expect(screen.getByText('The app')).toBeOnTheScreen();
  expect(readArguments).not.toHaveBeenCalled();
});

test('a test build waits for its scripts, even if the launch arguments arrive late', async () => {
  buildSettings.ENABLE_REMOTE_LOADING = 'true';
  spyOnArguments().mockResolvedValueOnce([]).mockResolvedValueOnce(['pr=123']);
  start();
  expect(screen.queryByText('The app')).toBeNull();

  await screen.findByText('The app');
  expect(recorder.read('bundleLoader')).toHaveLength(1);
});
