import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { sharedTexts } from 'platform/shareSheet/memory';
import QRCode from 'react-native-qrcode-svg';
import { isMasked } from 'testing/isMasked';
import { refetchAll } from 'testing/refetchAll';
import { renderESimFlow } from 'testing/renderESimFlow';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { REFETCH_INTERVAL } from '../flow/eSimPlans';

const SCREEN = ScreenNames.ESIM_INSTALL_ON_OTHER_DEVICE_SCREEN;

const mockClock = () =>
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });

afterEach(() => jest.useRealTimers());

function openAsAmara(sid?: string, standIn = createStandIn()) {
  const flow = renderESimFlow(SCREEN, { sid }, { as: 'amara', standIn });
  const queries = () => flow.queryClient.getQueryCache().findAll({ queryKey: ['ESim'] });
  return { ...flow, countResponses: () => queries()[0]?.state.dataUpdateCount };
}

const waitForPolls = (polls: number) =>
  act(() => jest.advanceTimersByTimeAsync(polls * REFETCH_INTERVAL));

test('polls until the code arrives, then stops', async () => {
  mockClock();
  const { countResponses } = openAsAmara('sim-work');
  await screen.findByText('Scan to install');
  expect(screen.queryByTestId('qr-code')).toBeNull();
  await waitForPolls(1);
  await screen.findByTestId('qr-code');
  await waitForPolls(3);
  expect(countResponses()).toBe(2);
});

test('the details for manual installation include a code that arrives late', async () => {
  mockClock();
  const { press } = openAsAmara('sim-work');
  await press('Enter details manually');
  await screen.findByTestId('smdp-address');
  expect(screen.queryByTestId('activation-code')).toBeNull();
  await waitForPolls(1);
  await screen.findByTestId('activation-code');
});

test('shows an error after two responses without a code, and Try Again loads the code', async () => {
  mockClock();
  const { countResponses, press, persona } = openAsAmara('sim-maya');
  await screen.findByText('Scan to install');
  await waitForPolls(1);
  await screen.findByText('Try Again');
  expect(screen.getByTestId('close-modal-button')).toBeOnTheScreen();
  await waitForPolls(3);
  expect(countResponses()).toBe(2);

  for (const sim of persona.mobile.sims) sim.kind = 'seamlessESim';
  await press('Try Again');
  await screen.findByTestId('qr-code');
  expect(countResponses()).toBe(3);
});

test('does not poll while the service fails', async () => {
  mockClock();
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'query ESim', status: 503 });
  const { queryClient } = openAsAmara('sim-work', standIn);
  await screen.findByText('Try Again');
  await waitForPolls(3);
  const query = queryClient.getQueryCache().find({ queryKey: ['ESim'], exact: false });
  expect(query?.state.errorUpdateCount).toBe(1);
});

test('without a plan id, sends no request and the button opens the list of plans', async () => {
  const { countResponses, press, listModals, listPages, queryClient } = openAsAmara();
  await refetchAll(queryClient);
  expect(countResponses()).toBe(0);
  await press('Try Again');
  await screen.findByTestId('choose-esim-to-activate-screen');
  expect(listModals()).toEqual([ScreenNames.ESIM_MODAL]);
  expect(listPages()).toEqual([ScreenNames.CHOOSE_ESIM_TO_ACTIVATE]);
});

test.each([
  ['slow, failed', { delay: 100, status: 503 }],
  ['partial', { status: 200, body: { data: { mobile: null } } }],
])('a %s refetch does not hide the code', async (_, fault) => {
  const { standIn, queryClient } = renderESimFlow(SCREEN, { sid: 'sim-jamie' });
  const code = await screen.findByTestId('qr-code');
  standIn.faults.set('gateway', fault);
  await refetchAll(queryClient);
  expect(screen.getByTestId('qr-code') === code).toBe(true);
});

test('manual installation shares the same code, and going back adds no page to the stack', async () => {
  const { press, listPages } = renderESimFlow(SCREEN, { sid: 'sim-jamie' });
  await screen.findByTestId('qr-code');
  const code = (await screen.findByTestId('qr-code')).findByType(QRCode);
  const { value } = code.props;
  expect(isMasked(code)).toBe(true);
  await press('Enter details manually');
  fireEvent.press(await screen.findByLabelText('share button'));
  expect(sharedTexts).toEqual([value]);
  expect(value).toMatch(/^LPA:1\$/);
  expect(isMasked(screen.getByText(value))).toBe(true);

  await press('Use the QR code instead');
  expect(listPages()).toEqual([SCREEN]);
});

test('the support tile uses its fallback without its content', async () => {
  const standIn = createStandIn();
  standIn.content.withdraw('zuviz3.mobile.esim.install.shared');
  const { press, navigation } = renderESimFlow(SCREEN, { sid: 'sim-jamie' }, { standIn });
  await press('Need installation support?');
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    url: 'https://www.orvo.example/help/devicesupport/',
  });
});
