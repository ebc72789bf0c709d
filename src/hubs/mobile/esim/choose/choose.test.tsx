import { act, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { remoteValues } from 'platform/remoteConfig/memory';
import { isMasked } from 'testing/isMasked';
import { renderESimFlow } from 'testing/renderESimFlow';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { sim } from '../../../../../stand-in/mobile/account';

const { ESIM_MODAL, WEB_VIEW_MODAL, ESIM_LIST_INSTALLABLE_SCREEN: LIST } = ScreenNames;

test.each([
  {
    first: ScreenNames.CHOOSE_SIM_TO_CONVERT,
    name: 'Reception',
    number: '07700900675',
    element: 'convert-2-to-esim',
    path: '/productsettings/mobile/sim/sim-reception/replacement-sim',
    modals: [WEB_VIEW_MODAL],
  },
  {
    first: ScreenNames.CHOOSE_ESIM_TO_ACTIVATE,
    name: 'Carwyn',
    number: '07700900680',
    element: 'activate-2-to-esim',
    path: '/hub/mobile/activate-sim/sim-carwyn',
    modals: [ESIM_MODAL, WEB_VIEW_MODAL],
  },
])(
  '$first lists two of seven SIMs and opens $path',
  async ({ first, name, number, element, path, modals }) => {
    const { press, navigation, listModals, trackPress } = renderESimFlow(first, {}, { as: 'gwen' });
    expect(await screen.findAllByTestId(/^sim-\d-tile$/)).toHaveLength(2);
    expect([name, number].map((text) => isMasked(screen.getByText(text)))).toEqual([true, true]);
    await press(name);
    expect(trackPress.mock.lastCall).toContain(element);
    expect(listModals()).toEqual(modals);
    expect(navigation.getCurrentRoute()?.params).toMatchObject({
      url: `https://www.orvo.example${path}`,
    });
  },
);

test('a SIM’s page opens above the list, even if the list was opened from a web page', async () => {
  const first = ScreenNames.CHOOSE_ESIM_TO_ACTIVATE;
  const { press, navigation } = renderESimFlow(first, {}, { as: 'gwen' });
  const routes = [{ name: WEB_VIEW_MODAL }, { name: ESIM_MODAL, params: { screen: first } }];
  act(() => navigation.reset({ index: 1, routes }));
  await press('Carwyn');
  const open = navigation.getRootState()?.routes.map(({ name }) => name);
  expect(open).toEqual([WEB_VIEW_MODAL, ESIM_MODAL, WEB_VIEW_MODAL]);
});

test('an empty entry in the response gets no tile, but counts in the numbers of the others', async () => {
  const standIn = createStandIn();
  const plans = [null, { id: 'sim-b', friendlyName: 'B' }];
  const body = { data: { mobile: { plans } } };
  standIn.faults.set('gateway', { when: 'query ESim', status: 200, body });
  renderESimFlow(ScreenNames.CHOOSE_SIM_TO_CONVERT, {}, { standIn });
  expect(await screen.findByTestId(/^sim-\d-tile$/)).toHaveProp('testID', 'sim-1-tile');
});

test.each([
  [true, ScreenNames.ESIM_INSTALL_PICKED_ESIM_SCREEN],
  [false, ScreenNames.SEAMLESS_ACTIVATION_QR],
])(
  'lists only seamless eSIMs that are ready to install (installing in the app: %p)',
  async (isOn, next) => {
    remoteValues.feature_flag_enable_native_seamless_esim_installation = isOn;
    const standIn = createStandIn();
    standIn.personas
      .find('jamie')
      ?.mobile.sims.push(
        sim('card', '1', 5, { status: 'IS_PREACTIVE' }),
        sim('from-the-site', '2', 5, { status: 'IS_PREACTIVE', kind: 'eSim' }),
        sim('installed', '3', 5, { kind: 'seamlessESim' }),
        sim('no-number', '', 5, { status: 'IS_PREACTIVE', kind: 'seamlessESim' }),
      );
    const { press, navigation, listPages } = renderESimFlow(LIST, {}, { standIn });
    expect(await screen.findAllByTestId(/^esim-tile-\d$/)).toHaveLength(2);
    await press('5GB plan');
    expect(listPages()).toEqual([LIST, next]);
    expect(navigation.getCurrentRoute()?.params).toEqual({ sid: 'no-number' });
  },
);

test.each([LIST, ScreenNames.CHOOSE_ESIM_TO_ACTIVATE, ScreenNames.ESIM_INSTALL_PICKED_ESIM_SCREEN])(
  '%s shows an error, not an empty list, after a partial response',
  async (first) => {
    const standIn = createStandIn();
    const half = { status: 200, body: { data: { mobile: { plans: null } } } };
    standIn.faults.set('gateway', { when: 'query ESim', times: 1, ...half });
    const { press } = renderESimFlow(first, { sid: 'sim-jamie' }, { standIn });
    await press('Try again');
    expect((await screen.findAllByText(/Jamie/))[0]).toBeOnTheScreen();
  },
);

test('"I’ll do it later" closes the flow', async () => {
  const { press, listModals } = renderESimFlow(ScreenNames.CONVERT_TO_ESIM);
  await press('I’ll do it later');
  expect(listModals()).toEqual([]);
});
