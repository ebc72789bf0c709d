import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setUser } from 'core/store/userSlice';
import { CAN_ACCESS_KOVA_BB_SCREEN } from 'helpers/permissions';
import { ScreenNames } from 'helpers/screens';
import { refetchAll } from 'testing/refetchAll';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';
import { BroadbandNavigator } from './BroadbandNavigator';

const { BROADBAND_HUB_SCREEN: hub, BROADBAND_PROSPECT_SCREEN_NATIVE: salesPage } = ScreenNames;
const { BROADBAND_FULL_FIBRE: fullFibre, BROADBAND_PROSPECT_GAMING: gaming } = ScreenNames;

const permitted = (authorised: boolean) => ({
  additionalPermissions: [{ id: CAN_ACCESS_KOVA_BB_SCREEN, authorised }],
});

const Article = () => null;
const article = { name: ScreenNames.DYNAMIC_ARTICLE, component: Article };

function open(options: Parameters<typeof renderInApp>[1]) {
  const app = renderInApp(<BroadbandNavigator sharedScreens={[article]} />, options);
  const place = () => app.navigation.getCurrentRoute()?.name;
  return { ...app, place, arrivesAt: (name: string) => waitFor(() => expect(place()).toBe(name)) };
}

test.each([
  ['amara', true, hub],
  ['amara', false, salesPage],
  ['jamie', true, salesPage],
  ['niamh', false, ScreenNames.BROADBAND_PROSPECT_SCREEN_NATIVE_ROI],
])('%s (permitted: %s) starts on %s', async (as, isPermitted, first) => {
  await open({ as, user: permitted(isPermitted) }).arrivesAt(first);
});

test('chooses the first screen once the permissions are known, and then keeps it', async () => {
  const { store, queryClient, place, arrivesAt } = open({ as: 'amara' });
  await waitFor(() => expect(queryClient.getQueryData(['UserProfile', {}])).toBeDefined());
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  act(() => void store.dispatch(setUser(permitted(true))));
  await arrivesAt(hub);

  act(() => void store.dispatch(setUser(permitted(false))));
  expect(place()).toBe(hub);
});

test.each([
  ['amara', hub, fullFibre, fullFibre],
  ['amara', hub, gaming, gaming],
  ['jamie', salesPage, hub, salesPage],
])('for %s on %s, a link to %s leads to %s', async (as, first, link, opened) => {
  const { navigation, place, arrivesAt } = open({ as, user: permitted(true) });
  await arrivesAt(first);
  act(() => navigation.navigate(link));
  expect(place()).toBe(opened);
});

test.each([
  ['a sales page closes', fullFibre, [hub]],
  ['the introduction closes', ScreenNames.BROADBAND_SCREEN, [hub]],
  ['an article stays open', article.name, [hub, article.name]],
])('the hub replaces the first screen after a purchase, and %s', async (_, opened, screens) => {
  const { queryClient, persona, navigation, arrivesAt } = open({
    as: 'jamie',
    user: permitted(true),
  });
  await arrivesAt(salesPage);
  act(() => navigation.navigate(opened));
  persona.me.portfolio = { ...persona.me.portfolio, broadband: true };
  await refetchAll(queryClient);

  const stack = navigation.getRootState()?.routes[0]?.state;
  expect(stack?.routes.map(({ name }) => name)).toEqual(screens);
});

test.each([
  ['failed', { status: 500 }],
  ['partial', { status: 200, body: { data: { me: { portfolio: null } }, errors: [{}] } }],
])('a %s profile response shows an error instead of the sales page', async (_, fault) => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'query UserProfile', ...fault });
  const { arrivesAt } = open({ standIn, user: permitted(true) });
  const retry = await screen.findByText('Try again');
  standIn.faults.clear();
  fireEvent.press(retry);
  await arrivesAt(hub);
});
