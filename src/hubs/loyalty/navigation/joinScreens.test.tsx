import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type Route, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { shownAlerts } from 'platform/alert/memory';
import { stored } from 'platform/storage/memory';
import { AccessibilityInfo } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn, type StandIn } from '../../../../stand-in/createStandIn';
import type { Fault } from '../../../../stand-in/faults';
import { VIPScreen } from '../hubScreen/VIPScreen';
import {
  JoinVIP,
  VIPTermsAndConditionsModal,
  VIPWelcomeModal,
  VipSuccessNavigator,
} from './joinScreens';

const Nothing = () => null;

const modals: Route[] = [
  { name: ScreenNames.JOIN_VIP, component: JoinVIP },
  { name: ScreenNames.VIP_TERMS_AND_CONDITIONS, component: VIPTermsAndConditionsModal },
  { name: ScreenNames.VIP_WELCOME_MODAL, component: VIPWelcomeModal },
];

const Modals = () => <RouteStack routes={modals} />;

const routes: Route[] = [
  { name: ScreenNames.MODAL_NAVIGATOR, component: Modals },
  { name: ScreenNames.VIP_SUCCESS_NAVIGATOR, component: VipSuccessNavigator },
  { name: ScreenNames.TAB_NAVIGATOR, component: Nothing },
  { name: ScreenNames.ACCOUNT_MANAGEMENT_NAVIGATOR, component: Nothing },
];

type Day = {
  as?: string;
  fault?: [service: string, Fault];
  /** Called once the gateway has responded to the registration. */
  afterwards?: (standIn: StandIn) => void;
  modal?: object;
  withdrawn?: string;
};

function openModal(day: Day = {}) {
  const { as = 'niamh', fault, afterwards, withdrawn } = day;
  const { modal = { screen: ScreenNames.JOIN_VIP } } = day;
  const standIn = createStandIn();
  if (fault) standIn.faults.set(...fault);
  if (withdrawn) standIn.content.withdraw(withdrawn);
  const { respond } = standIn;
  let registrations = 0;
  standIn.respond = async (request) => {
    const isRegistration = (await request.clone().text()).includes('mutation LoyaltyRegistration');
    if (isRegistration) registrations += 1;
    return respond(request).finally(() => isRegistration && afterwards?.(standIn));
  };
  const opens = { name: ScreenNames.MODAL_NAVIGATOR, params: modal };
  const app = renderInApp(<VIPScreen />, { as, standIn, routes, opens });
  return {
    ...app,
    getStack: () => app.navigation.getRootState()?.routes.map(({ name }) => name),
    countRequests: () => registrations,
  };
}

const findButton = (busy = false) => screen.findByRole('button', { name: 'Join in', busy });
const join = async () => fireEvent.press(await findButton());
const findWelcome = () => screen.findByText('You’re in, and you’re Platinum');
const joining = (fault: Fault): Day['fault'] => [
  'gateway',
  { when: 'LoyaltyRegistration', times: 1, ...fault },
];

beforeEach(() => {
  shownAlerts.length = 0;
  stored.clear();
  onlineManager.setOnline(true);
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(false);
});
afterEach(() => jest.useRealTimers());

test('a double press joins once, and opens the welcome screen and then the hub', async () => {
  const { getStack, countRequests } = openModal();
  const button = await findButton();
  fireEvent.press(button);
  fireEvent.press(button);

  await findWelcome();
  expect(countRequests()).toBe(1);
  expect(getStack()).toEqual(['test.screen', ScreenNames.VIP_SUCCESS_NAVIGATOR]);
  fireEvent.press(screen.getByText('View my rewards'));
  expect(await screen.findByText('Orvo VIP Platinum')).toBeOnTheScreen();
});

test('"I’ll do it later" leaves only one tab navigator open', async () => {
  const { getStack } = openModal();
  await join();
  fireEvent.press(await screen.findByText("I'll do it later"));
  expect(getStack()).toEqual([ScreenNames.TAB_NAVIGATOR]);
});

const refusal = { data: { updateCustomerLoyalty: null }, errors: [{ message: 'Changed' }] };

test.each<[string, Day, number]>([
  ['a response without success', { as: 'carys' }, 1],
  ['a response without the record', { fault: joining({ status: 200, body: refusal }) }, 1],
  ['a failure', { fault: joining({ status: 500 }) }, 1],
  ['a status without a version', { as: 'jamie' }, 0],
])('after %s, the modal stays open and shows an alert', async (_, day, requests) => {
  const { getStack, countRequests } = openModal(day);
  await join();
  await waitFor(() => expect(shownAlerts).toHaveLength(1));
  await findButton();
  expect(getStack()).toContain(ScreenNames.MODAL_NAVIGATOR);
  expect(countRequests()).toBe(requests);
});

test('joining fails immediately without a network', async () => {
  openModal({ fault: joining({ drop: true }) });
  await findButton();
  onlineManager.setOnline(false);
  await join();
  await waitFor(() => expect(shownAlerts).toHaveLength(1));
});

test('joining succeeds even if its response is lost', async () => {
  openModal({ fault: joining({ dropAnswer: true }) });
  await join();
  expect(await findWelcome()).toBeOnTheScreen();
  expect(shownAlerts).toEqual([]);
});

test('a new member is not invited again while their new status cannot be read', async () => {
  const { standIn } = openModal({
    afterwards: ({ faults }) => faults.set('gateway', { when: 'VipStatus', status: 500 }),
  });
  await join();
  fireEvent.press(await screen.findByText('View my rewards'));
  const retry = await screen.findByTestId('error-screen-button');
  expect(screen.queryByText('Find out more')).toBeNull();
  standIn.faults.clear();
  fireEvent.press(retry);
  expect(await screen.findByText('Orvo VIP Platinum')).toBeOnTheScreen();
});

test('the hub becomes a member’s although the operator books the membership late', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const membership = { years: 9, hasJoined: false };
  const { persona } = openModal({
    afterwards: ({ personas }) =>
      Object.assign(personas.find('niamh') ?? {}, { loyalty: membership }),
  });
  await pass(1000);
  await join();
  await pass(1000);
  fireEvent.press(screen.getByText('View my rewards'));
  expect(screen.getByText('Find out more')).toBeOnTheScreen();
  persona.loyalty = { ...membership, hasJoined: true };
  await pass(11_000);
  expect(screen.getByText('Orvo VIP Platinum')).toBeOnTheScreen();
});

test('welcomes a customer who has already joined on another phone', async () => {
  const { persona, countRequests } = openModal();
  await findButton();
  persona.loyalty = { years: 9, hasJoined: true };
  await join();
  expect(await findWelcome()).toBeOnTheScreen();
  expect([countRequests(), shownAlerts]).toEqual([0, []]);
});

test('a press waits for a status that is loading', async () => {
  openModal({ fault: ['gateway', { when: 'VipStatus', delay: 1000 }] });
  await join();
  await findButton(true);
  expect(await findWelcome()).toBeOnTheScreen();
});

test('a response that arrives after the modal was closed only updates the hub', async () => {
  const { getStack } = openModal({ fault: joining({ delay: 1000 }) });
  await join();
  fireEvent.press(screen.getByTestId('close-modal-button'));
  await screen.findByText('Orvo VIP Platinum');
  expect(getStack()).toEqual(['test.screen']);
});

test('a customer who reads the terms while joining is welcomed when they return', async () => {
  const { getStack, navigation, queryClient } = openModal({ fault: joining({ delay: 500 }) });
  await join();
  fireEvent.press(screen.getByTestId('vip-terms-and-conditions-link'));
  await screen.findByText('Who can join');
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  act(() => navigation.goBack());
  expect(await findWelcome()).toBeOnTheScreen();
  expect(getStack()).toEqual(['test.screen', ScreenNames.VIP_SUCCESS_NAVIGATOR]);
});

test('a failure after the modal was closed still shows an alert', async () => {
  openModal({ fault: joining({ delay: 1000, status: 500 }) });
  await join();
  fireEvent.press(screen.getByTestId('close-modal-button'));
  await waitFor(() => expect(shownAlerts).toHaveLength(1));
});

test('the invitation and the join modal render even if their pictures do not load', async () => {
  const { navigation } = openModal({ fault: ['content', { delay: 60_000 }] });
  await screen.findByRole('button', { name: 'Join in' }, { timeout: 7000 });
  act(() => navigation.goBack());
  expect(await screen.findByRole('button', { name: 'Find out more' })).toBeOnTheScreen();
}, 15_000);

test('the welcome screen waits five seconds for the status, and then shows its buttons', async () => {
  openModal({
    afterwards: ({ faults }) => faults.set('gateway', { when: 'VipStatus', delay: 60_000 }),
  });
  await join();
  await screen.findByTestId('vip-success-screen');
  expect(screen.queryByText('View my rewards')).toBeNull();
  expect(await screen.findByText('View my rewards', {}, { timeout: 7000 })).toBeOnTheScreen();
}, 15_000);

test.each<Fault>([{ status: 500 }, { status: 200, body: { data: [] } }])(
  'offers a retry if the request for the terms returns %j',
  async (fault) => {
    openModal({ fault: ['content', { when: 'terms_and_conditions', times: 1, ...fault }] });
    fireEvent.press(await screen.findByTestId('vip-terms-and-conditions-link'));
    fireEvent.press(await screen.findByTestId('error-screen-button'));
    expect(await screen.findByText('Who can join')).toBeOnTheScreen();
  },
);

test.each([
  [true, true, ScreenNames.VIP_TERMS_AND_CONDITIONS],
  [false, false, ScreenNames.JOIN_VIP],
  [false, true, ScreenNames.VIP_TERMS_AND_CONDITIONS],
  [true, false, ScreenNames.JOIN_VIP],
])(
  'with a screen reader (at first: %s, now: %s), a press beside the link opens %s',
  async (before, now, place) => {
    jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(before);
    const listen: jest.SpyInstance = jest.spyOn(AccessibilityInfo, 'addEventListener');
    const { navigation } = openModal();
    await findButton();
    if (now !== before) {
      const [, onChange] = listen.mock.calls.find(([event]) => event === 'screenReaderChanged');
      act(() => onChange(now));
    }
    await act(async () => fireEvent.press(screen.getByTestId('vip-terms-and-conditions-text')));
    expect(navigation.getCurrentRoute()?.name).toBe(place);
  },
);

test('the introduction loses its last slide if a picture is missing', async () => {
  openModal({ withdrawn: 'zuviz3.vipIntroWelcomeHero' });
  await findButton();
  expect(screen.getAllByTestId(/^vip-carousel-slide-/)).toHaveLength(2);
  expect(screen.getByText('Join Orvo VIP')).toBeOnTheScreen();
});

test('the welcome modal shows the texts from a link, and is replaced by the account', async () => {
  const params = { tier: 'Gold', image: 'no record', body: 'Welcome aboard' };
  const { getStack } = openModal({ modal: { screen: ScreenNames.VIP_WELCOME_MODAL, params } });
  await screen.findByText('Welcome aboard');
  fireEvent.press(screen.getByText('Go to My Account'));
  expect(getStack()).toEqual(['test.screen', ScreenNames.ACCOUNT_MANAGEMENT_NAVIGATOR]);
});
