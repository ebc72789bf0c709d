import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Route } from 'design/navigation';
import { EventError } from 'helpers/events';
import { ScreenNames } from 'helpers/screens';
import { formatTilesWithPrefix } from 'telemetry/analytics/tiles';
import { refetchAll } from 'testing/refetchAll';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';
import type { Fault } from '../../../../stand-in/faults';
import { VIPIneligibleScreen } from '../invitation/VIPIneligibleScreen';
import { VIPScreen } from './VIPScreen';

function openTab(as: string, fault?: [service: string, Fault], routes: Route[] = []) {
  const standIn = createStandIn();
  if (fault) standIn.faults.set(...fault);
  const reports: string[][] = [];
  const emitEvent = jest.fn();
  const app = renderInApp(<VIPScreen />, {
    as,
    standIn,
    routes: [{ name: ScreenNames.WEB_VIEW_MODAL }, ...routes],
    spies: {
      emitEvent,
      trackHub: (_hub, name, data) =>
        void reports.push(Object.values(formatTilesWithPrefix(name, data?.tiles))),
    },
  });
  return { ...app, reports, emitEvent };
}

const reasons = { name: ScreenNames.VIP_INELIGIBLE_SCREEN, component: VIPIneligibleScreen };
const findHub = () => screen.findByText('Rewards On Repeat');

test('reports each visit of a member once, with the tiles in the order of the screen', async () => {
  const { reports, navigation } = openTab('amara');
  await waitFor(() => expect(reports).toHaveLength(1));
  expect(screen.getByText('Orvo VIP Gold')).toBeOnTheScreen();
  expect(reports[0]?.filter((tile) => tile.includes(':p1:'))).toEqual([
    'main:hero-rewards-orvo-reward:p1:cup-final',
    'main:rewards-on-repeat-orvo-reward:p1:cinema-for-two',
    'main:rewards-for-you-orvo-reward:p1:film-to-keep',
    'main:everyday-savings-stretch-reward:p1:aquarium',
    'main:epic-experiences-orvo-reward:p1:cup-final',
    'main:extra-entertainment-orvo-reward:p1:early-tickets',
    'main:more-from-orvo-orvo-reward:p1:extra-data',
  ]);

  act(() => navigation.navigate(ScreenNames.WEB_VIEW_MODAL));
  act(() => navigation.goBack());
  expect(reports).toHaveLength(2);
});

test('refetches the rewards when a member returns from one', async () => {
  const { navigation, persona } = openTab('amara');
  await screen.findByText('A film to keep');
  fireEvent.press(screen.getByText('Friday’s coffee is free'));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    url: 'https://www.orvo.example/vip/rewards/friday-coffee',
  });

  persona.claimedRewards.add('FILM_TO_KEEP');
  act(() => navigation.goBack());
  expect(screen.getByText('A film to keep')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByText('A film to keep')).not.toBeOnTheScreen());
});

test('a failed hero is reported once, and the rest of the hub still renders', async () => {
  const { reports, emitEvent } = openTab('amara', [
    'gateway',
    { when: 'hero-rewards', status: 500 },
  ]);
  await waitFor(() => expect(reports).toHaveLength(1));
  expect(reports[0]?.[0]).toContain('rewards-on-repeat');
  const told = emitEvent.mock.calls.filter(
    ([event, , data]) => event === EventError.VANTOR_ERROR && /VIP Hero/.test(data?.message),
  );
  expect(told).toHaveLength(1);
});

test('a loading hero shows a placeholder and delays the report', async () => {
  const { reports } = openTab('amara', ['gateway', { when: 'hero-rewards', delay: 60_000 }]);
  await findHub();
  expect(screen.getByTestId('hero-loading')).toBeOnTheScreen();
  expect(reports).toEqual([]);
});

const noRewards = { data: { vip: { rewards: null } }, errors: [{ path: ['vip', 'rewards'] }] };

test.each<[string, Fault]>([
  ['gateway', { when: 'VipStatus', status: 500 }],
  ['gateway', { when: 'recurring-rewards', status: 500 }],
  ['gateway', { when: 'recurring-rewards', status: 200, body: noRewards }],
  ['content', { when: 'zuviz3.vip', status: 500 }],
])('if the %s service fails with %j, a retry opens the hub', async (service, fault) => {
  openTab('amara', [service, { ...fault, times: 1 }]);
  fireEvent.press(await screen.findByTestId('error-screen-button'));
  expect(await findHub()).toBeOnTheScreen();
});

test.each([
  ['amara', 'vip-vantor-hero-carousel'],
  ['niamh', 'join-vip-screen-button'],
])('a failed refresh keeps the screen of %s', async (customer, testID) => {
  const { standIn, queryClient } = openTab(customer);
  await screen.findByTestId(testID);
  standIn.faults.set('gateway', { status: 500 });
  await refetchAll(queryClient);
  expect(screen.getByTestId(testID)).toBeOnTheScreen();
});

test.each([
  ['niamh', { name: ScreenNames.MODAL_NAVIGATOR, params: { screen: ScreenNames.JOIN_VIP } }],
  ['carys', { name: ScreenNames.VIP_INELIGIBLE_SCREEN }],
  ['jamie', { name: ScreenNames.VIP_INELIGIBLE_SCREEN }],
])('invites %s to join, even without the picture, and opens %j', async (customer, place) => {
  const { unhandledActions, reports } = openTab(customer, ['content', { status: 500 }]);
  fireEvent.press(await screen.findByText('Find out more'));
  await waitFor(() => expect(unhandledActions).toMatchObject([place]));
  expect(reports).toEqual([['vip-unregistered:hero:default']]);
});

test('a customer who has paid a missed bill since the status was fetched can join', async () => {
  const { unhandledActions, persona, queryClient } = openTab('carys', undefined, [reasons]);
  queryClient.setQueryDefaults(['VipStatus'], { staleTime: Infinity });
  await screen.findByText('Find out more');
  if (persona.loyalty) persona.loyalty.barredBy = undefined;
  // The first press opens the reasons, which close as soon as there are none left.
  await waitFor(() => {
    fireEvent.press(screen.getByText('Find out more'));
    expect(unhandledActions).toMatchObject([{ params: { screen: ScreenNames.JOIN_VIP } }]);
  });
});

test.each([
  ['paid a missed bill', 'carys', { years: 9, hasJoined: false }, 'Find out more'],
  ['joined elsewhere', 'jamie', { years: 9, hasJoined: true }, 'Orvo VIP Platinum'],
])(
  'a customer who has %s is no longer told that they cannot join',
  async (_, as, now, expected) => {
    const { navigation, persona } = openTab(as, undefined, [reasons]);
    fireEvent.press(await screen.findByText('Find out more'));
    await screen.findByText(/you can't join Orvo VIP/);

    act(() => navigation.navigate(ScreenNames.WEB_VIEW_MODAL));
    persona.loyalty = now;
    act(() => navigation.goBack());
    await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('test.screen'));
    expect(await screen.findByText(expected)).toBeVisible();
  },
);

test('explains to a member without a tier why they cannot join', async () => {
  const body = {
    data: { me: { parties: [{ customerLoyalty: { registered: { status: true } } }] } },
  };
  const { unhandledActions } = openTab('amara', [
    'gateway',
    { when: 'VipStatus', status: 200, body },
  ]);
  fireEvent.press(await screen.findByText('Find out more'));
  await waitFor(() =>
    expect(unhandledActions).toMatchObject([{ name: ScreenNames.VIP_INELIGIBLE_SCREEN }]),
  );
});
