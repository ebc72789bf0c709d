import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addMinutes } from 'date-fns/addMinutes';
import { ScreenNames } from 'helpers/screens';
import { findDevice } from 'testing/findDevice';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { arrangeHome } from '../../../../../stand-in/homeWifi/arrangeHome';
import { DevicesHomeScreen } from './DevicesHomeScreen';

afterEach(() => jest.useRealTimers());

const cards = () => screen.queryAllByTestId('device-card');

test('shows the three most important devices of a tab, and the others after "Show all"', async () => {
  renderHomeWifi(<DevicesHomeScreen />);
  await screen.findByText('Work laptop');
  expect(cards().map(({ props }) => props.accessibilityLabel)).toEqual([
    expect.stringMatching(/^Work laptop\. Prioritised until .+\. Online$/),
    'Tobi’s tablet. Paused. Online',
    expect.stringMatching(/^Living room TV\. Paused until .+\. Online$/),
  ]);
  expect(screen.getAllByTestId('status-paused-online')).toHaveLength(2);
  expect(screen.queryByTestId('wifi-pack-upgrade-tile')).toBeNull();

  fireEvent.press(screen.getByText('Show all'));
  await screen.findByText('Thermostat');

  fireEvent.press(screen.getByRole('tab', { name: /Offline/ }));
  expect(cards()).toHaveLength(3);
  expect(screen.getByText('Tobi’s handheld')).toBeOnTheScreen();
});

test('opens a new pod by its serial number, and tracks each visit with current counts', async () => {
  const trackScreen = jest.fn();
  const { navigation } = renderHomeWifi(<DevicesHomeScreen />, {
    routes: [{ name: ScreenNames.CORV_EXTENDER_DETAIL_SCREEN }],
    spies: { trackScreen },
  });
  await screen.findByText('Work laptop');
  fireEvent.press(await screen.findByText('AS71A20E93'));
  expect(navigation.getCurrentRoute()?.params).toEqual({ reference: 'AS71A20E93' });

  act(() => navigation.goBack());
  expect(trackScreen).toHaveBeenLastCalledWith(
    'devices-home-12-connected-devices-7-disconnected-devices-1-connected-pods-1-disconnected-pods',
  );
});

test('hides the lists while the hub is offline, and offers the Wi-Fi pack to customers without it', async () => {
  const standIn = createStandIn();
  arrangeHome(standIn.personas.find('carys')?.home, { status: 'OFFLINE' });
  const { unhandledActions } = renderHomeWifi(<DevicesHomeScreen />, { standIn, as: 'carys' });

  await screen.findByText(/Your hub is offline/);
  expect(screen.queryByRole('tab')).toBeNull();
  expect(screen.queryByLabelText('Search for a device')).toBeNull();

  fireEvent.press(screen.getByTestId('wifi-pack-upgrade-tile'));
  await waitFor(() =>
    expect(unhandledActions).toMatchObject([
      { name: ScreenNames.WEB_VIEW_MODAL, params: { title: 'WiFi Ample' } },
    ]),
  );
});

test('updates relative dates after midnight, even if the response has not changed', async () => {
  const beforeMidnight = new Date(2027, 0, 4, 23, 59);
  jest.useFakeTimers({
    now: beforeMidnight,
    advanceTimers: true,
    doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'],
  });
  const standIn = createStandIn();
  const since = beforeMidnight.getTime();
  findDevice(standIn, 'Laptop', 'carys').link = { isOnline: false, since };
  const { queryClient } = renderHomeWifi(<DevicesHomeScreen />, { standIn, as: 'carys' });
  fireEvent.press(await screen.findByRole('tab', { name: /Offline/ }));
  expect(screen.getByText('Last connected at 23:59')).toBeOnTheScreen();

  jest.setSystemTime(addMinutes(beforeMidnight, 2));
  await act(() => queryClient.invalidateQueries());
  expect(screen.getByText('Last connected yesterday')).toBeOnTheScreen();
});
