import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useUserProductsStatusQuery } from 'core/operations/userProductsStatus.generated';
import { actions } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { remoteValues } from 'platform/remoteConfig/memory';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { type Options, renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { ActivationHandler } from '../waiting/ActivationHandler';
import { HubOnboarding } from './HubOnboarding';
import { InstallationLandingScreen } from './InstallationLandingScreen';
import { ReturnHubScreen } from './ReturnHubScreen';

const landing = ScreenNames.CORV_HUB_ONBOARDING_LANDING_MODAL;
const guide = ScreenNames.CORV_HUB_ONBOARDING_MODAL;
const activating = ScreenNames.CORV_HUB_ACTIVATING_MODAL;

const routes = [
  { name: landing, component: InstallationLandingScreen },
  { name: ScreenNames.CORV_HUB_ONBOARDING_RETURN_HUB_MODAL, component: ReturnHubScreen },
  { name: guide, component: HubOnboarding },
  { name: activating },
];

function open(opens: Options['opens'], options?: Options) {
  const app = renderHomeWifi(null, { routes, opens, ...options });
  return { ...app, place: () => app.navigation.getCurrentRoute() };
}

const openStep = (screenName?: string, options?: Options) =>
  open({ name: guide, params: { screenName } }, options);
const press = async (name: string, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));

afterEach(() => jest.useRealTimers());

test.each([
  [
    'isla',
    ['Get started', 'Got it'],
    { name: guide, params: { screenName: 'SOGEA_INSTALLATION' } },
  ],
  ['isla', ['I’ve already plugged it in', 'Got it'], { name: activating }],
  ['priya', ['Get started'], { name: guide, params: { screenName: 'SETTINGS_WILL_BE_COPIED' } }],
  ['priya', ['I’ve already plugged it in'], { name: activating }],
])('%s continues from the landing page with %j', async (as, presses, destination) => {
  const { place } = open({ name: landing }, { as });
  for (const name of presses) await press(name);
  expect(place()).toMatchObject(destination);
});

test('with the home Wi-Fi switched off, the guide closes, and the app asks the gateway again soon', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  remoteValues.feature_flag_corvane = false;
  const { navigation, store, queryClient } = renderInApp(null, {
    as: 'priya',
    routes: [{ name: activating, component: ActivationHandler }],
    opens: { name: activating },
  });
  const highlights = ['CustomerGuidanceAndActions'];
  queryClient.setQueryData(highlights, 'Plug in your hub');
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).not.toBe(activating));
  expect(store.getState().corvane.hubActivationStartTime).toBeNull();

  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(queryClient.getQueryState(highlights)?.isInvalidated).toBe(true);
});

const hours = 60 * 60_000;

test.each<[string, number, number | null]>([
  ['I’ve already plugged it in', hours / 4, hours / 4],
  ['I’ve already plugged it in', hours, hours],
  ['I’ve already plugged it in', 400 * 24 * hours, null],
  ['Get started', hours / 4, hours / 4],
  ['Get started', hours, hours],
])('"%s" leaves an activation that started %i ms ago at %s', async (name, age, left) => {
  const now = Date.now();
  const { store } = open({ name: landing }, { as: 'priya' });
  const start = now - age;
  act(() => void store.dispatch(actions.setActivationState({ hubActivationStartTime: start })));
  await press(name);
  expect(store.getState().corvane.hubActivationStartTime).toBe(left && now - left);
});

test.each([
  ['continues an activation that has not timed out', 20, expect.any(Number)],
  ['ends an activation that has timed out in the meantime', 28, null],
])('after five minutes, the last step of the guide %s', async (_, age, left) => {
  const { place, store } = openStep('NO_LANDLINE_STEP_4', { as: 'priya' });
  const now = Date.now();
  const start = now - age * 60_000;
  act(() => void store.dispatch(actions.setActivationState({ hubActivationStartTime: start })));
  const next = await screen.findByRole('button', { name: 'Next' });
  jest.spyOn(Date, 'now').mockReturnValue(now + 5 * 60_000);
  fireEvent.press(next);
  expect(place()?.name).toBe(activating);
  expect(store.getState().corvane.hubActivationStartTime).toEqual(left);
});

test('without a given step, the guide waits for the products and never shows the error step', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'UserProductsStatus', delay: 300 });
  const { queryClient } = openStep(undefined, { standIn });

  expect(await screen.findByText('Blue cable', {}, { timeout: 3000 })).toBeOnTheScreen();
  const pagesAskedFor = queryClient
    .getQueryCache()
    .findAll({ queryKey: ['page'] })
    .map(({ queryKey }) => queryKey[1]);
  expect(pagesAskedFor).toEqual(['zuviz3.hubOnboarding.contentsPack.fttp']);
});

describe('with products that were stored before the order of the hub', () => {
  const products = [
    { reference: 'BB_SUPERFAST_80', status: 'ACTIVE', type: 'BROADBAND' },
    { reference: 'HUB_NOVA', status: 'ACTIVE', type: 'BB_HW' },
  ];

  function openLater(opens: Options['opens'], delay = 1500) {
    const standIn = createStandIn();
    standIn.faults.set('gateway', { when: 'UserProductsStatus', delay });
    const app = open(opens, { as: 'priya', standIn });
    const queryKey = useUserProductsStatusQuery.getKey({});
    app.queryClient.setQueryData(queryKey, { me: { portfolio: { products } } });
    return { ...app, isWaiting: () => app.queryClient.isFetching({ queryKey }) > 0 };
  }

  test.each([
    ['waits for current ones, to open the guide for the new hub', 1500, 'SETTINGS_WILL_BE_COPIED'],
    ['does not wait for a minute if there is no internet access', 60_000, 'FTTC_INSTALLATION'],
  ])('the landing page %s', async (_, delay, screenName) => {
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
    const { place } = openLater({ name: landing }, delay);
    fireEvent.press(await screen.findByRole('button', { name: 'Get started' }, { timeout: 7000 }));
    expect(place()?.params).toEqual({ screenName });
  });

  // Customers repeat the steps when their hub is not online, often without internet access.
  test('a guide without a given step opens before the response', async () => {
    const { isWaiting } = openLater({ name: guide });
    await screen.findByRole('button', { name: 'Okay, got it' });
    expect(isWaiting()).toBe(true);
  });
});

test('the guide can refetch products that failed to load', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'UserProductsStatus', status: 500, times: 2 });
  open({ name: landing }, { standIn });
  await press('Get started');
  await press('Try again');
  expect(await screen.findByText('Blue cable')).toBeOnTheScreen();
});

test('a page that failed to load shows a retry button below the header', async () => {
  const standIn = createStandIn();
  standIn.faults.set('content', { status: 500 });
  openStep('SOGEA_INSTALLATION', { standIn });

  const retry = await screen.findByTestId('error-screen-button');
  expect(screen.getByText('Orvo Hub Installation')).toBeOnTheScreen();
  standIn.faults.clear();
  fireEvent.press(retry);
  expect(await screen.findByText('Find your hub a good spot')).toBeOnTheScreen();
});

test('the last chosen socket decides the next step, and is still chosen after going back', async () => {
  const { place } = openStep('FTTC_PORT_SELECTION');
  expect(await screen.findByRole('button', { name: 'Next' })).toBeDisabled();
  await press('Two ports, side by side', 'radio');
  await press('One port', 'radio');
  await press('Next');
  expect(place()?.params).toEqual({ screenName: 'zuviz3.hubonboarding.oneport' });

  await screen.findByText('Microfilter');
  await press('Back to previous');
  expect(screen.getByRole('radio', { name: 'One port' })).toBeChecked();
});

test.each([
  ['Yes', 'LANDLINE_STEP_1', 'step-1-of-6'],
  ['No', 'NO_LANDLINE_STEP_1', 'step-1-of-4'],
])('answering "%s" to the landline question opens %s', async (answer, screenName, section) => {
  const spies = { trackScreen: jest.fn(), trackPress: jest.fn() };
  const { place } = openStep('HAS_LANDLINE_PROMPT', { spies });
  await press(answer, 'radio');
  await press('Next');
  expect(place()?.params).toEqual({ screenName });

  fireEvent.press(await screen.findByTestId('single-step-button'));
  expect(spies.trackScreen).toHaveBeenCalledWith('hub-onboarding-instructions-step-1');
  expect(spies.trackPress.mock.lastCall?.slice(0, 2)).toEqual([section, 'continue']);
});

test.each([
  ['zuviz3.hubonboarding.twoportvertical', 'Microfilter', 0.4],
  ['zuviz3.hubonboarding.oneport', 'Microfilter', undefined],
  ['WHAT_YOU_NEED', 'Purple cable', undefined],
])('in %s, the last picture "%s" has the opacity %s', async (step, caption, opacity) => {
  openStep(step);
  expect((await screen.findByTestId(`${caption}-image`)).props.style.opacity).toBe(opacity);
});
