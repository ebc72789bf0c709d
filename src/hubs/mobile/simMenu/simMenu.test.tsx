import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { remoteValues } from 'platform/remoteConfig/memory';
import { renderInApp } from 'testing/renderInApp';
import { page } from '../../../../stand-in/content/editor';
import { createStandIn } from '../../../../stand-in/createStandIn';
import { MobileSettings } from './MobileSettings';
import { SimMenuModal } from './SimMenuModal';

const { SIM_MENU_MODAL: menu, MOBILE_SETTINGS_MODAL: settings } = ScreenNames;
const routes = [
  { name: menu, component: SimMenuModal },
  { name: settings, component: MobileSettings },
];
const sim = { id: 'sim-maya', friendlyName: 'Maya', phoneNumber: '07700900143' };

const open = (name: string, params?: object, standIn = createStandIn()) =>
  renderInApp(null, { standIn, routes, opens: { name, params } });

test.each([
  [menu, undefined],
  [menu, { sim: 'sim-maya' }],
  [settings, undefined],
])('%s, opened by a link with %j, shows an error and a close button', async (name, params) => {
  open(name, params);
  expect(await screen.findByTestId('error-screen-layout')).toBeOnTheScreen();
  expect(screen.getByTestId('close-modal-button')).toBeOnTheScreen();
});

test('the menu accepts a number and a boolean that a link passes as strings', async () => {
  remoteValues.feature_flag_show_native_stashpot_roll_data_screen = true;
  open(menu, { sim, simPosition: '2', canRollData: 'false' });
  await screen.findByText('Manage SIM');
  expect(screen.getByTestId('sim-plan-3')).toBeOnTheScreen();
  expect(screen.queryByText('Roll data')).toBeNull();
});

test('the menu of a SIM without a name shows its number', async () => {
  open(menu, { sim: { id: 'sim-unnamed', phoneNumber: '07700900144' } });
  expect(await screen.findByText('07700900144')).toBeOnTheScreen();
});

test.each([
  ['Roll data', '/hub/mobile/stashpot', 'roll-data-modal'],
  ['Manage SIM', '/productsettings/mobile/sim/sim-maya', 'manage-sim-modal'],
])(
  'while the app’s own screen is switched off, "%s" opens the website',
  async (title, path, testID) => {
    remoteValues.feature_flag_show_native_stashpot_roll_data_screen = false;
    const standIn = createStandIn();
    // Switches all labs features off.
    standIn.faults.set('services', { when: '/api/user/features', status: 200, body: {} });
    const { unhandledActions } = open(menu, { sim }, standIn);
    fireEvent.press(await screen.findByText(title));
    const params = { title, url: `https://www.orvo.example${path}`, testID };
    await waitFor(() => expect(unhandledActions).toMatchObject([{ params }]));
  },
);

test('the settings show only known sections, in the order of the content page', async () => {
  const standIn = createStandIn();
  const sections = {
    'manage-roaming': { title: 'Card: roaming' },
    'esim-install-help': { title: 'Card: help' },
    'number-switching': {
      title: 'Card: number',
      buttons: { '.cta': { text: 'Switch', url: '/sim/%%simIndex%%/switching-number' } },
    },
  };
  standIn.content.publish(page(settings, { pods: { [settings]: { sections } } }));
  const { unhandledActions } = open(settings, { sim }, standIn);

  const cards = await screen.findAllByText(/^Card/);
  expect(cards.map(({ props }) => props.children)).toEqual(['Card: roaming', 'Card: number']);
  fireEvent.press(screen.getByTestId('settings-card-button'));
  const url = 'https://www.orvo.example/sim/sim-maya/switching-number';
  await waitFor(() => expect(unhandledActions).toMatchObject([{ params: { url } }]));
});

test('shows the new name of a SIM that the customer has renamed on the website', async () => {
  const { navigation, persona } = open(settings, { sim });
  await screen.findByLabelText('Maya');
  act(() => navigation.dispatch(CommonActions.navigate(menu, { sim })));
  Object.assign(persona.mobile.sims[1] ?? {}, { name: 'mum’s phone' });
  act(() => navigation.goBack());
  expect(await screen.findByLabelText('Mum’s phone')).toBeOnTheScreen();
});

test('the settings show their header at once, and can retry after their content failed to load', async () => {
  const standIn = createStandIn();
  standIn.faults.set('content', { status: 500 });
  open(settings, { sim }, standIn);
  expect(screen.getByTestId('close-modal-button')).toBeOnTheScreen();

  const retry = await screen.findByTestId('error-screen-button');
  standIn.faults.clear();
  fireEvent.press(retry);
  expect(await screen.findByText('Keep your number')).toBeOnTheScreen();
});
