import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { eSim } from 'config/copy/eSim';
import { endSignIn } from 'core/session/currentSignIn';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { buildSettings } from 'platform/buildSettings';
import { eSimInstaller, simulatedCodes, simulatedPhone } from 'platform/esim/simulated';
import { remoteValues } from 'platform/remoteConfig/memory';
import { answerAlert } from 'testing/answerAlert';
import { refetchAll } from 'testing/refetchAll';
import { renderESimFlow } from 'testing/renderESimFlow';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import type { Sim } from '../../../../../stand-in/mobile/account';
import { getMatchingId } from '../../../../../stand-in/mobile/eSimProfiles';
import { findSim } from '../../../../../stand-in/mobile/sims';

const {
  ESIM_LIST_INSTALLABLE_SCREEN: LIST,
  ESIM_INSTALL_PICKED_ESIM_SCREEN: PICKED,
  ESIM_CONFIRMATION_CODE_SCREEN: CODE,
} = ScreenNames;
let setup: jest.SpyInstance;
let download: jest.SpyInstance;
const facts = { canUseInAppConfirmation: true, hasConfirmationCode: true };

beforeEach(() => {
  setup = jest.spyOn(eSimInstaller, 'setupESim');
  download = jest.spyOn(eSimInstaller, 'downloadESimProfile');
  simulatedPhone.pace = 0;
  remoteValues.feature_flag_disable_in_app_esim_confirmation_code = false;
});

/** Jamie, on the last screen before the installation. */
async function reachCode(phone: 'ios' | 'android', standIn = createStandIn()) {
  buildSettings.SIMULATED_PHONE = phone;
  const flow = renderESimFlow(PICKED, { sid: 'sim-jamie', simPosition: '2' }, { standIn });
  await flow.press('Install on this device');
  await screen.findByText('Next');
  const sim = flow.persona.mobile.sims.find(({ id }) => id === 'sim-jamie');
  if (!sim) throw new Error('Jamie has no eSIM');

  const type = (code: string) =>
    fireEvent.changeText(screen.getByTestId('confirmation-code-input-entry-field'), code);
  return {
    ...flow,
    sim,
    type,
    listEvents: () =>
      flow.emitEvent.mock.calls
        .filter(([, at, details]) => at === CODE && details?.message)
        .map(([kind, , details]) => [kind, details]),
    async submit(code: string) {
      type(code);
      await flow.press('Next');
      if (phone === 'ios') answerAlert('Continue');
    },
  };
}

test('needs a code of four digits, and shows the error only after Next is pressed', async () => {
  const { type, press, trackPress, trackScreen } = await reachCode('android');
  expect(trackScreen).toHaveBeenLastCalledWith(expect.stringMatching(/activation-code-3$/));
  type('12a4');
  expect(screen.getByDisplayValue('124')).toBeOnTheScreen();
  expect(screen.queryByText(eSim.confirmationCode.error)).toBeNull();

  await press('Next');
  expect(screen.getByText(eSim.confirmationCode.error)).toBeOnTheScreen();
  expect(trackPress).toHaveBeenCalledWith(expect.any(String), 'please-enter-activation-code');
  expect(download).not.toHaveBeenCalled();
  type('1245');
  expect(screen.queryByText(eSim.confirmationCode.error)).toBeNull();
});

test('accepts a code that is pasted with the text around it, and submits it with the keyboard', async () => {
  const { type } = await reachCode('ios');
  const field = () => screen.getByTestId('confirmation-code-input-entry-field');
  const { maxLength, returnKeyType } = field().props;
  // Phones cut a pasted text before the app receives it.
  type('Your code: 1234. It is valid for 30 minutes.'.slice(0, maxLength));
  expect(field().props.value).toBe('1234');
  type('12345'.slice(0, maxLength));
  expect(field().props.value).toBe('1234');

  // An iPhone's number pad has a return key only if the app names it.
  if (returnKeyType) fireEvent(field(), 'submitEditing');
  answerAlert('Continue');
  await waitFor(() => expect(setup).toHaveBeenCalledTimes(1));
});

test('on iOS, asks before installing, and can install after a cancelled attempt', async () => {
  const { type, press, submit, sim, listEvents, listToasts, listModals, queryClient } =
    await reachCode('ios');
  const stored = [['Mobile', { isLatestBill: true }], ['CustomerGuidanceAndActions']];
  for (const key of stored) queryClient.setQueryData(key, {});
  type('1234');
  await press('Next');
  answerAlert('Cancel');
  expect(setup).not.toHaveBeenCalled();

  await submit(simulatedCodes.isInterrupted);
  await waitFor(() => expect(listEvents()).toHaveLength(2));
  await submit('1234');
  await waitFor(() => expect(listModals()).toEqual([]));

  expect(setup).toHaveBeenLastCalledWith({
    address: 'smdp.orvo.example',
    matchingId: getMatchingId(sim),
    confirmationCode: '1234',
  });
  expect(listEvents()).toEqual([
    ['app.event', { message: 'eSim installation attempt', ...facts }],
    ['app.event', { message: 'eSim installation cancelled', hasConfirmationCode: true }],
    ['app.event', { message: 'eSim installation attempt', ...facts }],
    ['app.event', { message: 'eSim installation successful', ...facts }],
  ]);
  expect(listToasts()).toEqual(["Jamie's eSIM has been successfully installed."]);
  expect(stored.map((key) => queryClient.getQueryState(key)?.isInvalidated)).toEqual([true, true]);
});

test('on Android, a failure enables the button again but a resolvable error does not', async () => {
  const { submit, sim, listEvents, listToasts, listModals, queryClient } =
    await reachCode('android');
  queryClient.setQueryData(['CustomerGuidanceAndActions'], {});
  await submit(simulatedCodes.fails);
  await waitFor(() => expect(listToasts()).toEqual([eSim.toast.error]));
  // The eSIM may be active in spite of the failure. Home would then offer it again.
  expect(queryClient.getQueryState(['CustomerGuidanceAndActions'])?.isInvalidated).toBe(true);
  expect(screen.queryByTestId('next-button-spinner')).toBeNull();

  simulatedPhone.pace = 400;
  await submit(simulatedCodes.isInterrupted);
  await waitFor(() => expect(listEvents()).toHaveLength(4));
  expect(screen.getByLabelText('Installing your eSIM')).toBeOnTheScreen();
  await waitFor(() => expect(listModals()).toEqual([]));

  const activationCode = `1$smdp.orvo.example$${getMatchingId(sim)}$$1`;
  expect(download).toHaveBeenLastCalledWith(activationCode, true, simulatedCodes.isInterrupted);
  expect(listEvents().map(([kind, { message }]) => `${kind}: ${message}`)).toEqual([
    'app.event: eSim installation attempt',
    'app.error: eSim installation failed',
    'app.event: eSim installation attempt',
    'app.event: eSim installation user resolvable error',
    'app.event: eSim installation successful',
  ]);
});

const installElsewhere = ({ mobile }: { mobile: { sims: Sim[] } }) => {
  for (const sim of mobile.sims) sim.status = 'IS_ACTIVE';
};

test.each(['Install on this device', 'Install on another device'])(
  'after another device has installed the eSIM, "%s" says so and closes the flow',
  async (button) => {
    buildSettings.SIMULATED_PHONE = 'android';
    const flow = renderESimFlow(PICKED, { sid: 'sim-jamie' });
    await screen.findByText(button);
    installElsewhere(flow.persona);
    await flow.press(button);
    await waitFor(() => expect(flow.listToasts()).toEqual([eSim.toast.alreadyInstalled]));
    expect(flow.listModals()).toEqual([]);
  },
);

test('a failed installation names the reason if another device has installed the eSIM', async () => {
  const { persona, submit, listToasts, listModals } = await reachCode('android');
  installElsewhere(persona);
  await submit('1234');
  await waitFor(() => expect(listToasts()).toEqual([eSim.toast.alreadyInstalled]));
  expect(listModals()).toEqual([]);
});

test('a failed installation shows no toast if the customer signs out while the app checks why', async () => {
  const { submit, standIn, listEvents, listToasts } = await reachCode('android');
  standIn.faults.set('gateway', { when: 'query ESim', delay: 300 });
  await submit(simulatedCodes.fails);
  await waitFor(() => expect(listEvents()).toHaveLength(2));
  endSignIn();
  await waitFor(() => expect(screen.queryByTestId('next-button-spinner')).not.toBeOnTheScreen());
  expect(listToasts()).toEqual([]);
});

test('installs with the codes of a replacement that was ordered in the meantime', async () => {
  buildSettings.SIMULATED_PHONE = 'android';
  const { press, persona, navigation } = renderESimFlow(PICKED, { sid: 'sim-jamie' });
  await screen.findByText('Install on this device');
  const sim = findSim(persona, 'sim-jamie') as Sim;
  sim.timesReplaced = 1;
  await press('Install on this device');
  await screen.findByText('Next');
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ matchingId: getMatchingId(sim) });
});

test('the next attempt uses the codes of a replacement that was ordered meanwhile', async () => {
  const { sim, submit, listToasts, listModals } = await reachCode('android');
  sim.timesReplaced = 1;
  await submit('1234');
  await waitFor(() => expect(listToasts()).toEqual([eSim.toast.error]));
  await submit('1234');
  await waitFor(() => expect(listModals()).toEqual([]));
});

/** Returns a stand-in whose responses lack some codes of each eSIM until they are ready. */
function delayCodes(codes: string) {
  const standIn = createStandIn();
  const { respond } = standIn;
  const progress = { isReady: false };
  standIn.respond = async (request) => {
    const response = await respond(request);
    const text = await response.clone().text();
    const early = text.replace(new RegExp(`"(${codes})":"[^"]*"`, 'g'), '"$1":null');
    return progress.isReady || early === text ? response : new Response(early, response);
  };
  return { standIn, progress };
}

test.each([
  ['android', 'qrCode', () => download],
  ['ios', 'qrCode|matchingId', () => setup],
] as const)(
  'on %s, installs an eSIM whose %s was not ready when the customer chose this phone',
  async (phone, codes, getInstaller) => {
    const { standIn, progress } = delayCodes(codes);
    const flow = await reachCode(phone, standIn);
    flow.type('1234');
    await flow.press('Next');
    await waitFor(() => expect(flow.listToasts()).toEqual([eSim.toast.error]));
    expect(getInstaller()).not.toHaveBeenCalled();

    progress.isReady = true;
    await refetchAll(flow.queryClient);
    await flow.submit('1234');
    await waitFor(() => expect(flow.listModals()).toEqual([]));
  },
);

test.each(['ios', 'android'] as const)(
  'on %s, the QR code is enough for an installation',
  async (phone) => {
    const { standIn } = delayCodes('smdpHostAddress|matchingId');
    const { submit, listModals } = await reachCode(phone, standIn);
    await submit('1234');
    await waitFor(() => expect(listModals()).toEqual([]));
  },
);

test('reports an error thrown by the installer without the codes in its message', async () => {
  const { submit, listEvents, listToasts } = await reachCode('android');
  download.mockImplementationOnce((activationCode, _, code) =>
    Promise.reject(new Error(`Refused ${activationCode} with ${code}`)),
  );
  await submit('4821');
  await waitFor(() => expect(listToasts()).toEqual([eSim.toast.error]));
  expect(listEvents()[1]).toMatchObject(['app.error', { error: { message: 'Refused … with …' } }]);
});

test('needs no code if the system asks for it, and shows a toast for a SIM without a name', async () => {
  remoteValues.feature_flag_disable_in_app_esim_confirmation_code = true;
  const standIn = createStandIn();
  for (const sim of standIn.personas.find('jamie')?.mobile.sims ?? []) sim.name = undefined;
  const { listToasts } = await reachCode('android', standIn);
  expect(screen.queryByTestId('confirmation-code-input')).toBeNull();
  expect(screen.getByText(/Your phone will ask for it next/)).toBeOnTheScreen();

  const next = screen.getByText('Next');
  act(() => {
    fireEvent.press(next);
    fireEvent.press(next);
  });
  expect(download.mock.calls).toEqual([[expect.any(String), true, undefined]]);
  await waitFor(() => expect(listToasts()).toEqual([eSim.toast.successWithoutName]));
});

test('after a failed refetch, keeps the typed code and can still install', async () => {
  const { type, press, standIn, queryClient, listModals } = await reachCode('android');
  type('1234');
  standIn.faults.set('gateway', { status: 503 });
  await refetchAll(queryClient);
  expect(screen.getByDisplayValue('1234')).toBeOnTheScreen();
  await press('Next');
  await waitFor(() => expect(listModals()).toEqual([]));
});

test('the customer can go back if the installer never reports a result', async () => {
  const { submit, listPages } = await reachCode('android');
  await submit(simulatedCodes.neverReports);
  fireEvent.press(screen.getByTestId('back-arrow-button'));
  expect(listPages()).toEqual([PICKED]);
});

const stored = ['Mobile', { isLatestBill: true }];

test('after the flow, the app looks again for an eSIM that the operator activates late', async () => {
  const { navigation, queryClient } = await reachCode('android');
  jest.useFakeTimers();
  act(() => navigation.goBack());
  act(() => navigation.goBack());
  queryClient.setQueryData(stored, {});
  jest.advanceTimersByTime(10_000);
  jest.useRealTimers();
  expect(queryClient.getQueryState(stored)?.isInvalidated).toBe(true);
});

describe('an installation that succeeds after its flow was closed', () => {
  async function leaveInstallation() {
    const flow = await reachCode('android');
    flow.queryClient.setQueryData(stored, {});
    simulatedPhone.pace = 1500;
    await flow.submit('1234');
    act(() => flow.navigation.goBack());
    act(() => flow.navigation.goBack());
    expect(flow.listModals()).toEqual([]);
    act(() => flow.navigation.navigate(ScreenNames.WEB_VIEW_MODAL));
    const outcome = new Promise((resolve) => eSimInstaller.subscribe(resolve));
    return { ...flow, succeed: () => act(() => outcome) };
  }

  test('shows a toast, refetches the SIMs and closes no other screen', async () => {
    const { succeed, listToasts, listModals, queryClient } = await leaveInstallation();
    await succeed();
    expect(listToasts()).toEqual(["Jamie's eSIM has been successfully installed."]);
    expect(queryClient.getQueryState(stored)?.isInvalidated).toBe(true);
    expect(listModals()).toEqual([ScreenNames.WEB_VIEW_MODAL]);
  });

  test('shows no toast to the next customer', async () => {
    const { succeed, listToasts } = await leaveInstallation();
    endSignIn();
    await succeed();
    expect(listToasts()).toEqual([]);
  });
});

test.each([
  ['does not support eSIMs', () => Promise.resolve(false), eSim.deviceUnsupported],
  [
    'fails to check its eSIM support',
    () => Promise.reject(new Error('No service')),
    eSim.toast.error,
  ],
])('a phone that %s shows a toast and stays on the screen', async (_, answer, toast) => {
  jest.spyOn(eSimInstaller, 'isESimSupported').mockImplementationOnce(answer);
  const { press, listToasts, listPages, emitEvent } = renderESimFlow(PICKED, { sid: 'sim-jamie' });
  await press('Install on this device');
  await screen.findByText('Install on this device');
  expect(listToasts()).toEqual([toast]);
  expect(emitEvent).toHaveBeenCalledWith('app.error', PICKED, expect.anything());
  expect(listPages()).toEqual([PICKED]);
});

test('a check that ends after the customer has gone back opens nothing', async () => {
  let answer = noop;
  const slow = new Promise<boolean>((resolve) => {
    answer = () => resolve(true);
  });
  jest.spyOn(eSimInstaller, 'isESimSupported').mockReturnValueOnce(slow);
  const { press, navigation, listPages } = renderESimFlow(LIST);
  await screen.findByTestId('modal-header');
  act(() => navigation.navigate(PICKED, { sid: 'sim-jamie' }));
  await press('Install on this device');
  fireEvent.press(screen.getByTestId('back-arrow-button'));
  await act(async () => answer());
  expect(listPages()).toEqual([LIST]);
});

test('the button of the error page refetches a plan that failed to load', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { status: 503, when: 'query ESim', times: 1 });
  renderESimFlow(PICKED, { sid: 'sim-jamie' }, { standIn });
  fireEvent.press(await screen.findByTestId('error-screen-button'));
  expect(await screen.findByText("Install Jamie's eSIM")).toBeOnTheScreen();
});

test('shows an error without a plan id', async () => {
  renderESimFlow(PICKED);
  expect(await screen.findByTestId('error-screen-layout')).toBeOnTheScreen();
});
