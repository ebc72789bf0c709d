import { CommonActions } from '@react-navigation/native';
import { focusManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { actions } from 'core/store/corvaneSlice';
import { UserConsentTypes } from 'helpers/consents';
import { ScreenNames } from 'helpers/screens';
import { shownAlerts } from 'platform/alert/memory';
import { changeAppState } from 'platform/appState/memory';
import { buildSettings } from 'platform/buildSettings';
import { push } from 'platform/push';
import { recorder } from 'platform/simulation/recorder';
import { AccessibilityInfo } from 'react-native';
// Imported here, because compiling the screens when the first one opens would exceed the timeout.
import './activationScreens';
import { answerAlert } from 'testing/answerAlert';
import { findDevice } from 'testing/findDevice';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import type { Options } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';
import type { Fault } from '../../../../stand-in/faults';
import { type Arrangement, arrangeHome } from '../../../../stand-in/homeWifi/arrangeHome';
import { HubActivationTile } from '../activation/HubActivationTile';
import { DevicesHomeScreen } from '../devices/home/DevicesHomeScreen';
import { CorvModalNavigator } from './CorvModalNavigator';
import { CorvOnboardingNavigator } from './CorvOnboardingNavigator';

const name = ScreenNames.CORV_ONBOARDING_NAVIGATOR;
const outside = 'test.screen';

async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
}

type Day = Pick<Options, 'as' | 'user'> & { home?: Arrangement; fault?: Fault; params?: object };

function open(first: string, { as = 'amara', user, home = {}, fault = {}, params }: Day = {}) {
  const standIn = createStandIn();
  arrangeHome(standIn.personas.find(as)?.home, home);
  standIn.faults.set('gateway', fault);
  const app = renderHomeWifi(null, {
    as,
    user,
    standIn,
    routes: [{ name, component: CorvOnboardingNavigator }],
    opens: { name, params: { screen: first, params } },
  });
  return {
    ...app,
    place: () => app.navigation.getCurrentRoute()?.name,
    stack: () => app.navigation.getRootState()?.routes[1]?.state?.routes.map(({ name }) => name),
    corvane: () => app.store.getState().corvane,
  };
}

afterEach(() => {
  jest.restoreAllMocks();
  buildSettings.SIMULATED_PHONE = '';
  recorder.clear();
});

test('the close button of a guide asks for confirmation, and then closes all steps', async () => {
  const guide = ScreenNames.CORV_HUB_ONBOARDING_MODAL;
  const { place } = open(guide, { params: { screenName: 'LANDLINE_STEP_1' } });
  await press('Next');
  await press('Close content');
  answerAlert('Cancel');
  expect(place()).toBe(guide);

  await press('Close content');
  answerAlert('Continue');
  expect(place()).toBe(outside);
});

// The new hub copies the settings of the earlier one, so none of the first steps are necessary.
test('after replacing a hub, "Finish" is the only step, also for those who return from the Broadband tab', async () => {
  const standIn = createStandIn();
  arrangeHome(standIn.personas.find('priya')?.home, { isActivated: true });
  const { navigation, store } = renderHomeWifi(<HubActivationTile />, {
    as: 'priya',
    standIn,
    routes: [{ name, component: CorvOnboardingNavigator }],
  });
  act(() => void store.dispatch(actions.startActivationTimer()));
  const { userInteractions } = store.getState().corvane;
  await screen.findByTestId('hub-activation-success');
  act(() => navigation.navigate(name, { screen: ScreenNames.CORV_HUB_ACTIVATING_MODAL }));
  await press('Finish');
  expect(screen.queryByTestId('hub-activation-success')).toBeNull();

  act(() => void store.dispatch(actions.setActivationState({ userInteractions })));
  fireEvent.press(await screen.findByTestId('hub-activation-success'));
  await press('Finish');
  expect(navigation.getCurrentRoute()?.name).toBe(outside);
});

describe('the activation', () => {
  const activating = ScreenNames.CORV_HUB_ACTIVATING_MODAL;
  const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * 60_000));

  async function wait(day: Day) {
    const app = open(activating, day);
    await screen.findByText('Setting up your hub');
    return app;
  }

  beforeEach(() =>
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }),
  );
  afterEach(() => jest.useRealTimers());

  test('ends with an announced success screen, and stores that insurance can be offered', async () => {
    const { corvane } = await wait({ as: 'isla' });
    await pass(0.1);
    const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
    await pass(2.1);

    await screen.findByRole('header', { name: 'Your hub is online' });
    await waitFor(() => expect(focus).toHaveBeenCalledTimes(1));
    expect(corvane().userInteractions.upsellOrvoProtect).toBe(true);
  });

  test('offers help after 19 minutes, times out after 29, and finds a hub that comes online while the guide is repeated', async () => {
    const { corvane, persona, place } = await wait({ home: { isActivated: false } });
    await pass(18.9);
    expect(screen.queryByText('Get help')).toBeNull();
    await pass(0.2);
    screen.getByText('Get help');
    await pass(10);

    await screen.findByText('We can’t see your hub yet');
    expect(screen.queryByLabelText('Back to previous')).toBeNull();
    await press('Repeat the steps');
    await pass(2);
    arrangeHome(persona.home, { isActivated: true });
    await pass(1.1);
    expect(place()).toBe(ScreenNames.CORV_HUB_ONBOARDING_MODAL);
    expect(corvane().corvAccountActivated).toBe(true);
  }, 30_000);

  const use = (isInUse: boolean) =>
    act(() => {
      changeAppState(isInUse);
      focusManager.setFocused(isInUse);
    });

  test('starts a new wait when the customer returns to the help and repeats the steps at once', async () => {
    const { corvane } = await wait({ home: { isActivated: false } });
    await pass(19.1);
    await press('Get help');
    use(false);
    await pass(12);
    use(true);
    await press('Repeat the steps');
    expect(corvane().hubActivationStartTime).toBeGreaterThan(Date.now() - 60_000);
  });

  test('does not offer help for a hub that came online while the phone was put away', async () => {
    const { persona, standIn } = await wait({ home: { isActivated: false } });
    use(false);
    arrangeHome(persona.home, { isActivated: true });
    await pass(31);
    standIn.faults.set('gateway', { when: 'corvActivated', delay: 2000 });
    use(true);

    await pass(0.01);
    expect(screen.queryByText('We can’t see your hub yet')).toBeNull();
    await screen.findByRole('header', { name: 'Your hub is online' });
  });

  test.each([
    ['We can’t see your hub yet', { isActivated: false }],
    ['Your hub needs a restart', { isFirmwareSupported: false }],
  ])('closes the help "%s" when the hub is ready', async (trouble, home) => {
    const { persona } = await wait({ home });
    await pass(19.1);
    await press('Get help');
    await screen.findByText(trouble);
    arrangeHome(persona.home, { isActivated: true, isFirmwareSupported: true });
    await pass(1.1);
    await screen.findByRole('header', { name: 'Your hub is online' });
  });

  test('can be closed while the products are loading', async () => {
    const { place } = open(activating, { fault: { when: 'UserProductsStatus', delay: 20_000 } });
    await screen.findByTestId('loading-layout');
    fireEvent.press(screen.getByTestId('close-modal-button'));
    expect(place()).toBe(outside);
  });

  test('keeps its start time if the steps are repeated before the timeout', async () => {
    const { corvane, store } = await wait({ home: { isActivated: false } });
    const start = Date.now() - 25 * 60_000;
    act(() => void store.dispatch(actions.setActivationState({ hubActivationStartTime: start })));

    await press('Get help');
    await screen.findByLabelText('Back to previous');
    await press('Repeat the steps');
    expect(corvane().hubActivationStartTime).toBe(start);
  });

  test('starts a new wait when the customer restarts a hub with old firmware early, and offers a call', async () => {
    const { corvane, persona } = await wait({ home: { isFirmwareSupported: false } });
    await pass(19.1);
    await press('Get help');
    await press('I’ve done this');
    await screen.findByRole('button', { name: 'Call us' });
    expect(corvane().hubActivationStartTime).toBeGreaterThan(Date.now() - 60_000);
    arrangeHome(persona.home, { isFirmwareSupported: true });
    await pass(1.1);
    await screen.findByRole('header', { name: 'Your hub is online' });
  });

  test('with old firmware, allows one more try, even from the close button, and then offers a call', async () => {
    const { place } = await wait({ as: 'niamh', home: { isFirmwareSupported: false } });
    await pass(20);
    expect(screen.queryByText('Get help')).toBeNull();
    await pass(9.1);
    await screen.findByText('Your hub needs a restart');
    fireEvent.press(screen.getByTestId('close-modal-button'));

    await screen.findByText('Setting up your hub');
    await pass(29.1);
    await screen.findByRole('button', { name: 'Call us' });
    fireEvent.press(screen.getByTestId('close-modal-button'));
    expect(place()).toBe(outside);
  }, 30_000);
});

// The report from the wait can get lost while there is no network, and the app may end meanwhile.
test('the success screen reports that the hub is plugged in', async () => {
  const { standIn, persona } = open(ScreenNames.CORV_HUB_ACTIVATING_MODAL, {
    user: { consents: { [UserConsentTypes.AdobeTarget]: true } },
  });
  await waitFor(() =>
    expect(standIn.personalisation.getAttributes(persona.trackingId)).toEqual({
      bb_hub_onboarding: 'activated',
    }),
  );
});

describe('an iPhone', () => {
  const activated = ScreenNames.CORV_HUB_ACTIVATED_MODAL;
  const failed = ScreenNames.CORV_HUB_ONBOARDING_DEVICE_CONNECTION_ERROR;

  async function tryBy(button: string, answer: 'Join' | 'Cancel') {
    await press(button);
    await act(async () => answerAlert(answer));
  }

  beforeEach(() => {
    buildSettings.SIMULATED_PHONE = 'ios';
  });

  test('does not stack error screens, and does not record the password', async () => {
    const { stack, persona } = open(activated);
    await tryBy('Connect to WiFi', 'Cancel');
    await tryBy('Try again', 'Cancel');
    expect(stack()).toEqual([activated, failed]);

    await tryBy('Try again', 'Join');
    expect(stack()).toEqual([activated, ScreenNames.CORV_HUB_ONBOARDING_CONFIRM_DEVICE_CONNECTION]);
    const details = { ssid: persona.home?.bands[0]?.ssid };
    expect(recorder.read('wifi')).toEqual(
      ['refused', 'refused', 'joined'].map((what) => ({ what, details })),
    );
  });

  test('that has joined is not offered to connect again on the Broadband tab', async () => {
    const { corvane } = open(activated);
    await tryBy('Connect to WiFi', 'Join');
    await press('Yes, I can see it');
    await waitFor(() => expect(corvane().userInteractions.hasSeenConnectDevicesScreen).toBe(true));
  });

  test('needs no content requests while it changes networks', async () => {
    const { standIn, queryClient } = open(activated);
    await screen.findByRole('button', { name: 'Connect to WiFi' });
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    standIn.faults.set('content', { drop: true });

    await tryBy('Connect to WiFi', 'Cancel');
    await tryBy('Try again', 'Join');
    await press('Try again');
    await screen.findByText(/Scan the WiFi card/);
  });

  test('is asked to join only once the password has loaded', async () => {
    const fault = { status: 500, when: 'WirelessConfigurations' };
    const { place, standIn } = open(activated, { fault });
    await press('Connect to WiFi');
    await waitFor(() => expect(place()).toBe(failed));
    await press('Try again');
    await screen.findByRole('button', { name: 'Try again' });
    expect(shownAlerts).toEqual([]);

    standIn.faults.clear();
    await press('Try again');
    await waitFor(() => expect(shownAlerts).toHaveLength(1));
  });
});

describe('advanced security', () => {
  const security = ScreenNames.CORV_FEATURE_ONBOARD_ADVANCED_SECURITY;
  const notifications = ScreenNames.CORV_FEATURE_ONBOARD_NOTIFICATIONS;
  const profiles = ScreenNames.CORV_ONBOARDING_PROFILES;

  test('does not show as on if the platform reports a failure', async () => {
    const advancedSecurity = { toggleAdvancedSecurity: { success: false } };
    const body = { data: { broadband: { advancedSecurity } } };
    const fault = { status: 200, body, when: 'toggleAdvancedSecurity', times: 1 };
    const { standIn } = open(security, { fault });
    Object.assign(standIn.personas.find('amara')?.home ?? {}, { security: 'DISABLED' });

    await press('Switch it on');
    await waitFor(() => expect(shownAlerts).toHaveLength(1));
    await press('Switch it on');
    await screen.findByText(/Advanced Security is on/);
  });

  const areOn = async () => true;
  const areOff = async () => false;
  const fails = () => Promise.reject(new Error('No response'));

  test.each([
    ['off', true, areOff, false, notifications],
    ['unknown', true, fails, false, notifications],
    ['on', true, areOn, false, profiles],
    ['on', true, areOn, true, outside],
    ['not available', false, areOff, false, profiles],
  ])(
    'opens the right next step with notifications %s (%#)',
    async (_, isAvailable, ask, isResumingSetup, next) => {
      jest.spyOn(push, 'isAvailable').mockReturnValue(isAvailable);
      jest.spyOn(push, 'isUserNotificationsEnabled').mockImplementation(ask);
      const { place } = open(security, { params: { isResumingSetup } });

      await press('Switch it on');
      await press('Next');
      await waitFor(() => expect(place()).toBe(next));
    },
  );

  test.each([
    [false, profiles],
    [true, outside],
  ])(
    'continues after a failed request for notifications (resuming: %s)',
    async (isResumingSetup, next) => {
      jest.spyOn(push, 'enableUserNotifications').mockImplementation(fails);
      const { place } = open(notifications, { params: { isResumingSetup } });
      await press('Allow notifications');
      await waitFor(() => expect(place()).toBe(next));
    },
  );
});

test('without the Wi-Fi pack, the set-up ends after the help with connecting devices', async () => {
  const { place } = open(ScreenNames.CORV_CONNECT_MORE_DEVICES, { as: 'carys' });
  await press('Finish');
  expect(place()).toBe(outside);
});

test('a device that joins during the help with connecting devices is listed after it', async () => {
  const standIn = createStandIn();
  const device = findDevice(standIn, 'Work laptop');
  device.isForgotten = true;
  const modals = ScreenNames.CORV_MODAL_NAVIGATOR;
  const { navigation } = renderHomeWifi(<DevicesHomeScreen />, {
    standIn,
    routes: [{ name: modals, component: CorvModalNavigator }],
  });
  await screen.findByText('Tobi’s tablet');
  const help = { screen: ScreenNames.CORV_CONNECT_MORE_DEVICES };
  act(() => navigation.dispatch(CommonActions.navigate(modals, help)));
  await screen.findByText('Done');
  device.isForgotten = false;
  await press('Done');
  await screen.findByText('Work laptop');
});

test('the page that requires a hub set-up closes after the set-up', async () => {
  const modals = ScreenNames.CORV_MODAL_NAVIGATOR;
  const { navigation, store } = renderHomeWifi(null, {
    as: 'isla',
    routes: [{ name: modals, component: CorvModalNavigator }],
    opens: { name: modals, params: { screen: ScreenNames.CORV_HUB_INACTIVE_MODAL } },
  });
  await press('Set up my hub');
  await screen.findByRole('button', { name: 'Get started' });
  act(() => void store.dispatch(actions.setActivationState({ corvAccountActivated: true })));
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.CORV_HUB_ONBOARDING_LANDING_MODAL);

  act(() => navigation.goBack());
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(outside));
});

test('the close button of the help with a device leaves the set-up open, even inside a home Wi-Fi flow', async () => {
  const modals = ScreenNames.CORV_MODAL_NAVIGATOR;
  const { navigation } = renderHomeWifi(null, {
    routes: [{ name: modals, component: CorvModalNavigator }],
    opens: {
      name: modals,
      params: { screen: name, params: { screen: ScreenNames.CORV_CONNECT_MORE_DEVICES } },
    },
  });
  const place = () => navigation.getCurrentRoute()?.name;
  await press('Computer or laptop');
  await waitFor(() => expect(place()).toBe(ScreenNames.CORV_CONNECTION_INSTRUCTIONS));
  await press('Close content');
  expect(place()).toBe(ScreenNames.CORV_CONNECT_MORE_DEVICES);
});
