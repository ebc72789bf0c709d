import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { actions } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { changeAppState } from 'platform/appState/memory';
import { reportNetworkState } from 'platform/network/memory';
import { openedInBrowser } from 'platform/systemBrowser/memory';
import { answerAlert } from 'testing/answerAlert';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import type { Options } from 'testing/renderInApp';
import { createStandIn, type StandIn } from '../../../../stand-in/createStandIn';
import { arrangeHome } from '../../../../stand-in/homeWifi/arrangeHome';
import { ExtenderDetailScreen } from '../devices/equipment/ExtenderDetailScreen';
import { CorvPodNavigator } from './CorvPodNavigator';

const name = ScreenNames.CORV_POD_NAVIGATOR;
const intro = ScreenNames.CORV_POD_INTRO_MODAL;
const search = ScreenNames.CORV_FINDING_POD_MODAL;
const outside = 'test.screen';

const button = (name: string) => screen.findByRole('button', { name });
const press = async (name: string) => fireEvent.press(await button(name));
const homeOf = (standIn: StandIn) => standIn.personas.find('amara')?.home;

function open(first: string, params?: object, options?: Options) {
  const app = renderHomeWifi(null, {
    routes: [{ name, component: CorvPodNavigator }, { name: ScreenNames.CORV_MODAL_NAVIGATOR }],
    opens: { name, params: { screen: first, params } },
    ...options,
  });
  return { ...app, place: () => app.navigation.getCurrentRoute()?.name };
}

describe('the introduction', () => {
  test('goes back page by page, and then closes', async () => {
    const trackScreen = jest.fn();
    const { place } = open(intro, { pod: '.connect' }, { spies: { trackScreen } });
    for (const name of ['Get started', 'Next', 'Back to previous', 'Back to previous'])
      await press(name);
    expect(trackScreen.mock.calls.flat()).toEqual(
      ['connect', 'location', 'signal', 'location', 'connect'].map((pod) => `podOnboarding-${pod}`),
    );
    await press('Back to previous');
    expect(place()).toBe(outside);
  });

  test.each([
    ['.location', ['Next', 'Done'], outside, 'earlier'],
    ['.connect', ['Get started', 'Next', 'Done'], search, ''],
  ])(
    'clears the stored placement tips when it was opened at %s',
    async (pod, presses, end, podReference) => {
      const { store, place } = open(intro, { pod });
      act(() => {
        store.dispatch(actions.setPodOnboardingReference('earlier'));
        store.dispatch(actions.setPodOnboardingOnlyPlacementTips(true));
      });
      for (const name of presses) await press(name);
      expect(place()).toBe(end);
      expect(store.getState().corvane.podOnboarding).toEqual({
        podReference,
        onlyPlacementTips: false,
      });
    },
  );

  test.each([
    ['carys', {}, [outside]],
    ['isla', {}, [outside, ScreenNames.CORV_MODAL_NAVIGATOR]],
    ['amara', { isFirmwareSupported: false }, [outside, ScreenNames.CORV_MODAL_NAVIGATOR]],
  ])('%s with the hub %j has no access and is sent to %j', async (as, hub, places) => {
    const standIn = createStandIn();
    Object.assign(standIn.personas.find(as)?.home ?? {}, hub);
    const { navigation } = open(intro, { pod: '.connect' }, { as, standIn });
    await waitFor(() =>
      expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(places),
    );
  });

  test('opens from a link right after the activation of the hub, once the platform responds', async () => {
    const { navigation, persona, queryClient, standIn } = renderHomeWifi(null, {
      as: 'isla',
      routes: [{ name, component: CorvPodNavigator }, { name: ScreenNames.CORV_MODAL_NAVIGATOR }],
    });
    await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(outside));
    arrangeHome(persona.home, { isActivated: true, isFirmwareSupported: true });
    standIn.faults.set('gateway', { when: 'corvActivated', delay: 300 });
    act(() => {
      queryClient.invalidateQueries();
      navigation.navigate(name, { screen: intro, params: { pod: '.connect' } });
    });
    expect(await button('Get started')).toBeOnTheScreen();
  });

  test('offers a retry if the platform fails, and opens after the retry', async () => {
    const standIn = createStandIn();
    standIn.faults.set('gateway', { when: 'corvActivated', status: 500 });
    open(intro, { pod: '.connect' }, { standIn });
    const retry = await screen.findByTestId('error-screen-button');
    standIn.faults.clear();
    fireEvent.press(retry);
    expect(await button('Get started')).toBeOnTheScreen();
  });
});

describe('the search', () => {
  beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
  afterEach(() => jest.useRealTimers());

  async function wait(halfMinutes: number) {
    for (let passed = 0; passed < halfMinutes; passed += 1) {
      await act(() => jest.advanceTimersByTimeAsync(30_100));
    }
  }

  test('counts unchanged responses, offers the serial number at the fifth, and then times out', async () => {
    const standIn = createStandIn();
    arrangeHome(homeOf(standIn), { pods: { 'Garden room': 'OFFLINE' } });
    const { place } = open(search, {}, { standIn });
    await screen.findByText('Looking for your pod');

    await wait(3);
    expect(screen.queryByText('Use the serial number')).toBeNull();
    await wait(1);
    await button('Use the serial number');
    await wait(5);
    expect(place()).toBe(search);
    await wait(1);
    expect(place()).toBe(ScreenNames.CORV_POD_NOT_CONNECTED_MODAL);
  });

  test('continues while another screen covers it, and does not count the visit as a response', async () => {
    const standIn = createStandIn();
    arrangeHome(homeOf(standIn), { pods: { 'Garden room': 'OFFLINE' } });
    const { navigation } = open(search, {}, { standIn });
    await screen.findByText('Looking for your pod');
    await wait(2);
    act(() => navigation.navigate(ScreenNames.CORV_MODAL_NAVIGATOR));
    await wait(1);
    act(() => navigation.goBack());
    await act(() => jest.advanceTimersByTimeAsync(1000));

    expect(screen.queryByText('Use the serial number')).toBeNull();
    await wait(1);
    await button('Use the serial number');
  });

  test('finds a pod that came online while the customer was using another app', async () => {
    const standIn = createStandIn();
    arrangeHome(homeOf(standIn), { pods: { 'Garden room': 'OFFLINE' } });
    open(search, {}, { standIn });
    await screen.findByText('Looking for your pod');

    act(() => changeAppState(false));
    arrangeHome(homeOf(standIn), { pods: { 'Garden room': 'ONLINE' } });
    // On return, a phone runs all overdue timers at once, before any response.
    act(() => void jest.advanceTimersByTime(600_000));
    act(() => changeAppState(true));
    expect(await button('Keep these names')).toBeOnTheScreen();
  });

  test('looks for the pod that the customer has registered, even if they first chose another one', async () => {
    const standIn = createStandIn();
    // Two pods have arrived together, and the customer has plugged in the other one.
    const params = { reference: 'AS71A20F07' };
    renderHomeWifi(<ExtenderDetailScreen route={{ params }} />, {
      standIn,
      routes: [{ name, component: CorvPodNavigator }],
    });
    for (const name of ['Connect this pod', 'Next', 'Done', 'Use the serial number'])
      await press(name);
    fireEvent.press(await screen.findByRole('radio', { name: 'AS71A20E93' }));
    for (const name of ['Register pod', 'Find my pod']) await press(name);
    expect(await screen.findByText('Looking for your pod')).toBeOnTheScreen();
    arrangeHome(homeOf(standIn), { pods: { AS71A20E93: 'ONLINE' } });
    await wait(1);
    expect(await button('Keep this name')).toBeOnTheScreen();
  });

  test('the form for the serial number stays open after a long search, even if the hub no longer responds', async () => {
    const standIn = createStandIn();
    arrangeHome(homeOf(standIn), { pods: { 'Garden room': 'OFFLINE' } });
    open(search, {}, { standIn });
    await screen.findByText('Looking for your pod');
    await wait(10);
    standIn.faults.set('gateway', { when: 'BroadbandHub', status: 500 });
    await press('Use the serial number');
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(await button('Register pod')).toBeOnTheScreen();
  });

  test('shows that there is no network, and continues once there is one', async () => {
    const standIn = createStandIn();
    arrangeHome(homeOf(standIn), { pods: { 'Garden room': 'OFFLINE' } });
    const report = (isConnected: boolean) =>
      act(() => reportNetworkState({ type: 'wifi', isConnected, isInternetReachable: null }));
    open(search, {}, { standIn });
    await screen.findByText('Looking for your pod');
    report(false);
    await screen.findByTestId('offline-warning');
    report(true);
    await screen.findByText('Looking for your pod');
  });

  test('stops after a failure, and continues after a retry', async () => {
    const standIn = createStandIn();
    standIn.faults.set('gateway', { when: 'RegisteredPods', status: 500, times: 1 });
    open(search, {}, { standIn });
    await screen.findByTestId('error-screen-button');
    await wait(2);
    fireEvent.press(screen.getByTestId('error-screen-button'));
    await screen.findByText('Looking for your pod');

    await wait(2);
    expect(await button('Keep these names')).toBeOnTheScreen();
  });
});

describe('a failed search', () => {
  const deadEnd = ScreenNames.CORV_NO_REGISTERED_PODS_MODAL;

  test.each([
    ['amara', '.connect', 'Use the serial number', ScreenNames.CORV_SELECT_POD_SERIAL_MODAL, false],
    [
      'niamh',
      '.connect',
      'Use the serial number',
      ScreenNames.CORV_REGISTER_POD_SERIAL_MODAL,
      false,
    ],
    ['amara', '.manual', 'Try again', search, true],
  ])('leads %s from %s with "%s" to %s', async (as, pod, way, next, hasRetried) => {
    const { place, store } = open(deadEnd, { pod }, { as });
    await press(way);
    expect(place()).toBe(next);
    expect(store.getState().corvane.userInteractions.hasSeenPodRetryScreen).toBe(hasRetried);
  });

  test('leads in the end to a call to support, which closes the flow', async () => {
    const { place } = open(deadEnd, { pod: '.contact' });
    const help = await button('Get help');
    await act(async () => fireEvent.press(help));
    expect(place()).toBe(outside);
    expect(openedInBrowser).toEqual(['tel:08081570192']);
  });
});

test('a serial number is validated once it is complete, and stays in the field if it is rejected', async () => {
  const { alerts, place, standIn } = open(ScreenNames.CORV_REGISTER_POD_SERIAL_MODAL);
  const field = await screen.findByLabelText('Serial number');

  for (const expected of [
    { typed: 'xs71a20e9', shown: 'XS71A20E9', isInvalid: false, canRegister: false },
    { typed: 'xs71a20e93', shown: 'XS71A20E93', isInvalid: true, canRegister: false },
    { typed: 'AS71-A20E9', shown: 'XS71A20E93', isInvalid: true, canRegister: false },
    { typed: 'as00000000', shown: 'AS00000000', isInvalid: false, canRegister: true },
  ]) {
    const { typed } = expected;
    await act(async () => fireEvent.changeText(field, typed));
    expect({
      typed,
      shown: field.props.value,
      isInvalid: !!screen.queryByText('Invalid serial number'),
      canRegister: !(await button('Register pod')).props.accessibilityState.disabled,
    }).toEqual(expected);
  }

  await press('Register pod');
  await waitFor(() => expect(alerts).toMatchObject([{ title: 'Something went wrong' }]));
  expect(field.props.value).toBe('AS00000000');

  // The pod is registered but the response is lost, so the app has to check the hub.
  standIn.faults.set('gateway', { when: 'registerPod', dropAnswer: true, times: 1 });
  fireEvent.changeText(field, 'AS71A20E93');
  await press('Register pod');
  await screen.findByText('Serial number registered');
  expect(place()).toBe(ScreenNames.CORV_POD_REGISTERED);
});

describe('a pod name', () => {
  async function openName(pod: string) {
    const standIn = createStandIn();
    const [landing] = homeOf(standIn)?.pods ?? [];
    const app = open(
      ScreenNames.CORV_POD_RENAME_MODAL,
      { pod, reference: landing?.reference },
      { standIn },
    );
    const field = await screen.findByDisplayValue('Landing');
    const type = (text: string) => act(async () => fireEvent.changeText(field, text));
    return { ...app, landing, type };
  }

  test.each([
    [` ${'x'.repeat(20)} `, true],
    ['x'.repeat(21), false],
    ['Garden room ', false],
    ['garden room', true],
    ['   ', false],
    ['Landing', false],
  ])('"%s" can be saved: %s', async (podName, canSave) => {
    const { type } = await openName('.edit');
    await type(podName);
    expect((await button('Save')).props.accessibilityState.disabled).toBe(!canSave);
  });

  test('is kept after a cancelled exit and a failed request, and can then be saved', async () => {
    const { standIn, alerts, landing, place, type } = await openName('.edit');
    await type('First floor');
    await press('Cancel');
    answerAlert('Keep editing');

    standIn.faults.set('gateway', { when: 'PodRename', status: 500, times: 1 });
    await press('Save');
    await waitFor(() => expect(alerts[1]?.title).toBe('Something went wrong'));
    await press('Save');
    await screen.findByText('Pod updated');
    expect([landing?.name, place()]).toEqual(['First floor', outside]);
  });

  test.each([
    ['First floor', 'Save', 'First floor'],
    ['AS71A20C4F', 'Save', ''],
    ['First floor', 'Skip for now', 'Landing'],
  ])(
    'in the set-up, typing "%s" and pressing "%s" gives the name "%s"',
    async (typed, way, podName) => {
      const { navigation, type } = await openName('.pod');
      await type(typed);
      await press(way);
      await button('Finish');
      expect(navigation.getCurrentRoute()?.params).toEqual({ podName });
    },
  );
});
