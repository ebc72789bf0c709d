import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchFirebase } from 'config/remote';
import { actions } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { remoteValues } from 'platform/remoteConfig/memory';
import { ScrollView } from 'react-native';
import { Personalised } from 'testing/Personalised';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import type { Options } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';
import { arrangeHome } from '../../../../stand-in/homeWifi/arrangeHome';
import { BroadbandHubScreen } from './BroadbandHubScreen';

async function openTab(options: Options, answers = {}) {
  const app = renderHomeWifi(
    <Personalised answers={answers}>
      <BroadbandHubScreen />
    </Personalised>,
    options,
  );
  await screen.findByTestId('bill-snippet-utility-tile');
  return app;
}

const homeWifiTiles = [
  'prioritisation-banner',
  'hub-nova-tile-0',
  'parental-controls',
  'advanced-security-tile',
  'parental-controls-upgrade',
  'advanced-security-upgrade',
  'hub-error',
];
const listTiles = () =>
  homeWifiTiles.filter((id) => screen.queryByTestId(new RegExp(`^${id}(-container)?$`)));

test.each([
  ['amara', homeWifiTiles.slice(0, 4)],
  ['niamh', homeWifiTiles.slice(1, 4)],
  ['carys', ['hub-nova-tile-0', 'parental-controls-upgrade', 'advanced-security-upgrade']],
  ['owen', []],
])('%s sees these home Wi-Fi tiles: %j', async (as, tiles) => {
  await openTab({ as });
  await waitFor(() => expect(listTiles()).toEqual(tiles));
});

test('everything stays until the last day for a customer who has given notice', async () => {
  const standIn = createStandIn();
  for (const product of standIn.personas.find('amara')?.me.portfolio?.products ?? [])
    product.status = 'PENDING_CANCEL';
  await openTab({ as: 'amara', standIn });
  await waitFor(() => expect(listTiles()).toEqual(homeWifiTiles.slice(0, 4)));
  expect(await screen.findByRole('img', { name: 'Full Fibre 500' })).toBeOnTheScreen();
});

test('the Wi-Fi pack is not offered to a customer who has just bought it', async () => {
  const standIn = createStandIn();
  const products = standIn.personas.find('amara')?.me.portfolio?.products ?? [];
  const pack = products.find(({ reference }) => reference === 'ORVOWIFIPACK') ?? {};
  pack.status = 'PREACTIVE';
  const { queryClient } = await openTab({ as: 'amara', standIn });
  await screen.findByText('My\ndevices');
  expect(listTiles()).toEqual(['hub-nova-tile-0']);
  expect(screen.queryByText('Device\npriority')).toBeNull();

  pack.status = 'ACTIVE';
  act(() => void queryClient.invalidateQueries());
  await waitFor(() => expect(listTiles()).toEqual(homeWifiTiles.slice(0, 4)));
});

test('no tile stays if the operator switches the home Wi-Fi off', async () => {
  await openTab({ as: 'amara' });
  await waitFor(() => expect(listTiles()).toHaveLength(4));
  remoteValues.feature_flag_corvane = false;
  await act(fetchFirebase);
  expect(listTiles()).toEqual([]);
});

test.each([
  ['owen', 'BroadbandHub'],
  ['carys', 'corvAdvancedSecurity'],
])('for %s, %s is not requested', async (as, operation) => {
  const { queryClient } = await openTab({ as });
  const sent = queryClient.getQueryCache().findAll({ predicate: ({ state }) => !!state.data });
  expect(sent.map(({ queryKey }) => queryKey[0])).toContain('UserBills');
  expect(sent.map(({ queryKey }) => queryKey[0])).not.toContain(operation);
});

const invitation = { hubOnboardingEntry: 'orvo-broadband-hub-onboarding' };

test.each([
  ['isla', true],
  // Her hub is online. If it was plugged in without the guide, this is the way to the first steps.
  ['amara', true],
  ['carys', false],
])('if %s is invited to set up a hub, the invitation is shown: %s', async (as, isShown) => {
  await openTab({ as }, invitation);
  expect(!!screen.queryByText('Your new hub')).toBe(isShown);
});

test('the invitation is not shown if the products are missing from the response', async () => {
  const standIn = createStandIn();
  const data = { me: { portfolio: { broadband: true, products: null } } };
  const errors = [{ message: 'Down', path: ['me', 'portfolio', 'products'] }];
  const body = { data, errors };
  standIn.faults.set('gateway', { when: 'query UserProfile', status: 200, body });
  await openTab({ as: 'carys', standIn }, invitation);
  expect(screen.queryByText('Your new hub')).toBeNull();
});

test('a pull shows that a hub is online that the app has stopped asking about', async () => {
  const { persona, store } = await openTab({ as: 'isla' });
  const hubActivationStartTime = Date.now() - 40 * 60_000;
  act(() => void store.dispatch(actions.setActivationState({ hubActivationStartTime })));
  await screen.findByText('Your hub is starting up');
  arrangeHome(persona.home, { isActivated: true, status: 'ONLINE' });

  const page = screen.UNSAFE_getAllByType(ScrollView).find(({ props }) => props.refreshControl);
  await act(() => page?.props.refreshControl.props.onRefresh());
  await waitFor(() => expect(screen.queryByText('Your hub is starting up')).toBeNull());
});

test('shows one error in place of all tiles if the hub cannot be loaded', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'BroadbandHubWithWifiAmple', status: 500 });
  await openTab({ standIn });
  await waitFor(() => expect(listTiles()).toEqual(['hub-error']));
});

test('hides the row of tiles while the hub is being refetched', async () => {
  const { queryClient, standIn } = await openTab({ as: 'niamh' });
  standIn.faults.set('gateway', { when: 'BroadbandHubWithWifiAmple', delay: 1000 });
  act(() => void queryClient.invalidateQueries({ queryKey: ['BroadbandHubWithWifiAmple'] }));

  await waitFor(() => expect(screen.queryByText('My\ndevices')).not.toBeOnTheScreen());
  expect(await screen.findByText('My\ndevices')).toBeOnTheScreen();
});

test('hides the help section unless the CMS has both topics', async () => {
  const standIn = createStandIn();
  standIn.content.withdraw('zuviz3.broadbandAndTalk.talkHelpAndSupport');
  await openTab({ standIn });
  expect(screen.getByTestId('product-settings-tile')).toBeOnTheScreen();
  expect(screen.queryByText('Orvo Broadband help')).toBeNull();
});

test('tracks a visit once, including the recommendation', async () => {
  const trackHub = jest.fn();
  const { unhandledActions } = await openTab({ spies: { trackHub } });
  await waitFor(() => expect(trackHub).toHaveBeenCalled());

  const tiles = ['hero', 'more-for-you', 'nba-broadband-existing'].map((key) => ({ key }));
  expect(trackHub.mock.calls).toMatchObject([['broadband', 'main', { tiles }]]);
  expect(unhandledActions).toEqual([]);
});

test('the priority tile opens the prioritised device', async () => {
  const { unhandledActions } = await openTab({ as: 'amara' });
  fireEvent.press(await screen.findByText('Device\npriority'));
  expect(unhandledActions).toMatchObject([
    {
      name: ScreenNames.CORV_MODAL_NAVIGATOR,
      params: { params: { screen: ScreenNames.CORV_MANAGE_DEVICE_PRIORITISATION } },
    },
  ]);
});

test.each([
  ['carys', [{ params: { params: { oneTimeHighlightPodKey: 'renameDevice' } } }]],
  ['owen', []],
  // Her hub is still in its box.
  ['isla', []],
])('introduces renaming only to customers who can do it: %s', async (as, sheets) => {
  remoteValues.one_time_highlight = JSON.stringify({ broadband: ['renameDevice'] });
  const { unhandledActions } = await openTab({ as });
  expect(unhandledActions).toMatchObject(sheets);
});
