import { act, render, screen } from '@testing-library/react-native';
import { remoteConfig } from 'platform/remoteConfig';
import { remoteValues } from 'platform/remoteConfig/memory';
import { Text } from 'react-native';
import { KovaRemoteConfig } from './KovaRemoteConfig';
import { LoadRemoteConfig } from './LoadRemoteConfig';

const Splash = () => <Text>splash</Text>;
const App = () => <Text>{`limit ${KovaRemoteConfig.QUERY_RETRIES}`}</Text>;

function start() {
  let settle = { resolve: () => {}, reject: (_failure: Error) => {} };
  const fetch = jest.spyOn(remoteConfig, 'fetchAndActivate').mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        settle = { resolve, reject };
      }),
  );
  render(
    <LoadRemoteConfig Splash={Splash}>
      <App />
    </LoadRemoteConfig>,
  );
  return { fetch, settle: () => settle };
}

test('the app waits for the first fetch, and starts with the fetched values', async () => {
  const { fetch, settle } = start();
  await act(async () => {});
  expect(screen.getByText('splash')).toBeTruthy();

  remoteValues.react_query_retries = 4;
  await act(async () => settle().resolve());
  expect(screen.getByText('limit 4')).toBeTruthy();
  expect(fetch).toHaveBeenCalledTimes(1);
  delete remoteValues.react_query_retries;
});

test('the app starts with the defaults if the first fetch fails', async () => {
  const { settle } = start();
  await act(async () => {});
  await act(async () => settle().reject(new Error('no network')));
  expect(screen.getByText('limit 1')).toBeTruthy();
});
