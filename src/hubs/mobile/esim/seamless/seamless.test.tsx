import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { sharedTexts } from 'platform/shareSheet/memory';
import { openedInBrowser } from 'platform/systemBrowser/memory';
import { isMasked } from 'testing/isMasked';
import { renderESimFlow } from 'testing/renderESimFlow';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { REFETCH_INTERVAL } from '../flow/eSimPlans';

const { SEAMLESS_ACTIVATION_QR: QR, SEAMLESS_ACTIVATION_HELP: HELP } = ScreenNames;
const jamies = { sid: 'sim-jamie' };

afterEach(() => jest.useRealTimers());

test('the QR code screen opens manual installation, which shares only the activation code', async () => {
  const { press, trackScreen } = renderESimFlow(QR, { ...jamies, simPosition: 1 });
  await screen.findByLabelText(/^QR code, generated \d/);
  await press('Install manually instead');
  fireEvent.press(await screen.findByLabelText('Share activation code'));
  expect(sharedTexts).toEqual([expect.stringMatching(/^(\w{4}-){3}\w{4}$/)]);
  expect(isMasked(screen.getByText(`${sharedTexts[0]}`))).toBe(true);

  await press('Use the QR code instead');
  expect(trackScreen.mock.calls.flat()).toEqual([
    'e-sim-seamless-activation-qr-install-plan-2',
    'e-sim-seamless-activation-manual-install-plan-2',
    'e-sim-seamless-activation-qr-install-plan-2',
  ]);
});

test('shows the QR code as soon as it is ready', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const standIn = createStandIn();
  const early = { plans: [{ id: 'sim-jamie', availableSim: { qrCode: null } }] };
  const fault = { when: 'query ESim', status: 200, body: { data: { mobile: early } }, times: 1 };
  standIn.faults.set('gateway', fault);
  renderESimFlow(QR, jamies, { standIn });
  await screen.findByText('Scan to install');
  expect(screen.queryByLabelText(/^QR code/)).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(REFETCH_INTERVAL));
  await screen.findByLabelText(/^QR code/);
});

test('expects that the customer has scanned the QR code, once the flow is closed', async () => {
  const { navigation, queryClient } = renderESimFlow(QR, jamies);
  const offer = ['CustomerGuidanceAndActions'];
  queryClient.setQueryData(offer, {});
  await screen.findByLabelText(/^QR code/);
  expect(queryClient.getQueryState(offer)?.isInvalidated).toBe(false);
  act(() => navigation.goBack());
  expect(queryClient.getQueryState(offer)?.isInvalidated).toBe(true);
});

test('the next screens are for the same eSIM, even if it has not loaded', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'query ESim', status: 500 });
  const { press, navigation } = renderESimFlow(QR, jamies, { standIn });
  const getParams = () => navigation.getCurrentRoute()?.params;
  await press('Install manually instead');
  expect(getParams()).toMatchObject(jamies);
  await press('Use the QR code instead');
  await press('Having trouble installing?');
  await press('Order a replacement eSIM');
  expect(getParams()).toMatchObject({ url: expect.stringContaining('/mobile/sim/sim-jamie/') });
});

test('without a plan id, renders the page and requests no code', async () => {
  const { queryClient } = renderESimFlow(QR);
  await screen.findByText('Scan to install');
  expect(screen.getByText('Install your eSIM')).toBeOnTheScreen();
  expect(
    queryClient.getQueryCache().find({ queryKey: ['ESim'], exact: false })?.state,
  ).toMatchObject({ fetchStatus: 'idle', data: undefined });
});

test('customers with an active plan can order a replacement eSIM', async () => {
  const { press, navigation } = renderESimFlow(HELP, jamies);
  await screen.findByText("Install Jamie's eSIM");
  await press('Order a replacement eSIM');
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    url: 'https://www.orvo.example/hub/mobile/sim/sim-jamie/replace-sim/order?simType=esim',
  });
});

test('customers without an active plan see a contact button', async () => {
  const standIn = createStandIn();
  for (const sim of standIn.personas.find('jamie')?.mobile.sims ?? []) sim.status = 'IS_PREACTIVE';
  await renderESimFlow(HELP, jamies, { standIn }).press('Contact us');
  expect(openedInBrowser).toEqual(['https://www.orvo.example/help/home/orvo-mobile']);
});

test('shows an error without a button if the plan’s status cannot be loaded', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { status: 503, when: 'FetchMobilePlanStatus' });
  renderESimFlow(HELP, jamies, { standIn });
  await screen.findByTestId('error-screen-layout');
  expect(screen.queryByTestId(/^error-screen-(logout-)?button/)).toBeNull();
});
