import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { updateConsent } from 'core/store/userSlice';
import { androidPermissions, granted } from 'platform/androidPermissions/simulated';
import { device } from 'platform/device';
import { measurement } from 'platform/measurement';
import { remoteValues } from 'platform/remoteConfig/memory';
import { recorder } from 'platform/simulation/recorder';
import { storage, stored } from 'platform/storage/memory';
import { Text } from 'react-native';
import { type Options, renderInApp } from 'testing/renderInApp';
import { page } from '../../../stand-in/content/editor';
import { createStandIn } from '../../../stand-in/createStandIn';
import { UmlautOptOutScreen } from './UmlautOptOutScreen';
import { UmlautProvider } from './UmlautProvider';

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));
const switches = () => recorder.read('measurement').map(({ details }) => details);
const status = () => JSON.parse(stored.get('umlaut_config') ?? '{}').status;

const start = (inside = <Text>App</Text>, options?: Options) =>
  renderInApp(<UmlautProvider>{inside}</UmlautProvider>, {
    as: 'jamie',
    user: { consents: { umlaut: true } },
    ...options,
  });

beforeEach(() => {
  jest.restoreAllMocks();
  jest.replaceProperty(device, 'os', 'android');
  stored.clear();
  granted.clear();
  recorder.clear();
  remoteValues.umlaut_rollout_enabled = 'true';
  remoteValues.umlaut_config = JSON.stringify({ enabled: true, productHoldings: ['mobile'] });
});

test('starts measuring while the question is open, and requests only the missing permissions', async () => {
  granted.add('android.permission.ACCESS_COARSE_LOCATION');
  const request = jest.spyOn(androidPermissions, 'request').mockRejectedValue(new Error('Down'));
  const trackPress = jest.fn();
  start(undefined, { spies: { trackPress } });
  const yes = await screen.findByTestId('yes-cta');
  await waitFor(() => expect(status()).toBe('ACTIVE'));
  expect(switches()).toEqual([true]);

  fireEvent.press(yes);
  await screen.findByText('App');
  expect(request.mock.calls).toEqual([[['android.permission.READ_PHONE_STATE']]]);
  expect(trackPress.mock.calls.slice(-2)).toEqual([
    ['location-consent', 'allow'],
    ['call-consent', "don't-allow"],
  ]);
});

test('keeps an opt-out after a restart with cached products', async () => {
  stored.set('umlaut_config', '{"status":"ACTIVE"}');
  const { queryClient } = start(<UmlautOptOutScreen />);
  await waitFor(() => expect(screen.getByTestId('umlaut-toggle-sdk')).toBeSelected());
  fireEvent.press(screen.getByTestId('umlaut-toggle-sdk'));
  await waitFor(() => expect(screen.getByTestId('umlaut-toggle-sdk')).not.toBeSelected());
  const cached = queryClient.getQueriesData({});
  screen.unmount();

  const next = start();
  for (const [key, data] of cached) next.queryClient.setQueryData(key, data);
  await screen.findByText('App');
  await settle();
  expect(status()).toBe('TERMINATED');
  expect(switches()).toEqual([true, false]);
});

test('when switching fails, the toggle does not move and nothing is stored', async () => {
  jest.spyOn(measurement, 'setSDKEnabled').mockRejectedValue(new Error('Down'));
  renderInApp(<UmlautOptOutScreen />);
  fireEvent.press(await screen.findByTestId('umlaut-toggle-sdk'));
  await settle();
  expect(screen.getByTestId('umlaut-toggle-sdk')).not.toBeSelected();
  expect(status()).toBeUndefined();
});

test('when an opt-out cannot be stored, the toggle stays on and the next attempt works', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  stored.set('umlaut_config', '{"status":"ACTIVE"}');
  start(<UmlautOptOutScreen />);
  const toggle = () => screen.getByTestId('umlaut-toggle-sdk');
  await waitFor(() => expect(toggle()).toBeSelected());
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('Full'));
  fireEvent.press(toggle());
  await settle();
  expect(toggle()).toBeSelected();

  fireEvent.press(toggle());
  await waitFor(() => expect(toggle()).not.toBeSelected());
  expect(status()).toBe('TERMINATED');
});

test('never replaces the open app with the question, but asks at the next start', async () => {
  const { store } = start(undefined, { as: 'jamie', user: { consents: { umlaut: false } } });
  await screen.findByText('App');
  act(() => void store.dispatch(updateConsent({ umlaut: true })));
  await settle();
  expect(screen.getByText('App')).toBeOnTheScreen();
  expect(status()).toBeUndefined();
  screen.unmount();

  start();
  expect(await screen.findByTestId('yes-cta')).toBeOnTheScreen();
});

test('does not start measuring when the stored status cannot be read', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  stored.set('umlaut_config', '{"status":"TERMINATED"}');
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('Locked'));
  const switched = jest.spyOn(measurement, 'setSDKEnabled');
  jest.spyOn(measurement, 'isSDKEnabled').mockResolvedValue(false);
  const { queryClient } = start();
  await screen.findByText('App');
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await settle();
  expect(switched).not.toHaveBeenCalled();
  expect(status()).toBe('TERMINATED');
});

test.each([
  ['products never load', 'gateway', { delay: 60_000 }],
  ['the question’s page fails to load', 'content', { status: 503 }],
])('opens the app even if %s, and asks at the next start', async (_, service, fault) => {
  const standIn = createStandIn();
  standIn.faults.set(service, fault);
  start(undefined, { standIn });
  expect(await screen.findByText('App', {}, { timeout: 8000 })).toBeOnTheScreen();
  await settle();
  screen.unmount();

  start();
  expect(await screen.findByTestId('yes-cta')).toBeOnTheScreen();
});

test('opens the app if editors have replaced both buttons of the question', async () => {
  const standIn = createStandIn();
  standIn.content.publish(
    page('zuviz3.umlaut.optin', { pods: { '.content': { buttons: { '.cta.accept': 'Yes' } } } }),
  );
  start(undefined, { standIn });
  expect(await screen.findByText('App', {}, { timeout: 8000 })).toBeOnTheScreen();
});
