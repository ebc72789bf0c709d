import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { eSim } from 'config/copy/eSim';
import { raiseSignInNumber } from 'core/session/signInNumber';
import { ScreenNames } from 'helpers/screens';
import { buildSettings } from 'platform/buildSettings';
import { eSimInstaller, played, playedCodes } from 'platform/esim/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import { Modal } from 'react-native';
import { answerAlert } from 'testing/answerAlert';
import { refetchAll } from 'testing/refetchAll';
import { renderESimFlow } from 'testing/renderESimFlow';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { getMatchingId } from '../../../../../stand-in/mobile/eSimProfiles';

const { ESIM_INSTALL_PICKED_ESIM_SCREEN: PICKED, ESIM_CONFIRMATION_CODE_SCREEN: CODE } =
  ScreenNames;
const setup = jest.spyOn(eSimInstaller, 'setupESim');
const download = jest.spyOn(eSimInstaller, 'downloadESimProfile');
const facts = { canUseInAppConfirmation: true, hasConfirmationCode: true };

beforeEach(() => {
  jest.clearAllMocks();
  played.pace = 0;
  remoteValues.feature_flag_disable_in_app_esim_confirmation_code = false;
});

/** Jamie, on the last screen before the installation. */
async function reachCode(phone: 'ios' | 'android', standIn = createStandIn()) {
  buildSettings.PLAYED_PHONE = phone;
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
        .filter(([, at, told]) => at === CODE && told?.message)
        .map(([kind, , told]) => [kind, told]),
    async submit(code: string) {
      type(code);
      await flow.press('Next');
      if (phone === 'ios') answerAlert('Continue');
    },
  };
}

test('only four digits start an installation, and only Next says so', async () => {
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

test('an iPhone asks first; after a cancellation the next attempt succeeds', async () => {
  const { type, press, submit, sim, listEvents, listToasts, listModals, queryClient } =
    await reachCode('ios');
  const stored = [['Mobile', { isLatestBill: true }], ['CustomerGuidanceAndActions']];
  for (const key of stored) queryClient.setQueryData(key, {});
  type('1234');
  await press('Next');
  answerAlert('Cancel');
  expect(setup).not.toHaveBeenCalled();

  await submit(playedCodes.isInterrupted);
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

test('on Android a failure frees the button, and a resolvable error does not', async () => {
  const { submit, sim, listEvents, listToasts, listModals } = await reachCode('android');
  await submit(playedCodes.fails);
  await waitFor(() => expect(listToasts()).toEqual([eSim.toast.error]));
  expect(screen.queryByTestId('next-button-spinner')).toBeNull();

  played.pace = 400;
  await submit(playedCodes.isInterrupted);
  await waitFor(() => expect(listEvents()).toHaveLength(4));
  expect(screen.getByTestId('next-button-spinner')).toBeOnTheScreen();
  await waitFor(() => expect(listModals()).toEqual([]));

  const activationCode = `1$smdp.orvo.example$${getMatchingId(sim)}$$1`;
  expect(download).toHaveBeenLastCalledWith(activationCode, true, playedCodes.isInterrupted);
  expect(listEvents().map(([kind, { message }]) => `${kind}: ${message}`)).toEqual([
    'app.event: eSim installation attempt',
    'app.error: eSim installation failed',
    'app.event: eSim installation attempt',
    'app.event: eSim installation user resolvable error',
    'app.event: eSim installation successful',
  ]);
});

test('a call that fails is a failure, and the codes that it quotes are not passed on', async () => {
  const { submit, listEvents, listToasts } = await reachCode('android');
  download.mockImplementationOnce((activationCode, _, code) =>
    Promise.reject(new Error(`Refused ${activationCode} with ${code}`)),
  );
  await submit('4821');
  await waitFor(() => expect(listToasts()).toEqual([eSim.toast.error]));
  expect(listEvents()[1]).toMatchObject(['app.error', { error: { message: 'Refused … with …' } }]);
});

test('where the system asks for the code, Next needs none, and the toast needs no name', async () => {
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

test('a failed refetch leaves the field, and the success is still told', async () => {
  const { type, press, standIn, queryClient, listModals } = await reachCode('android');
  type('1234');
  standIn.faults.set('gateway', { status: 503 });
  await refetchAll(queryClient);
  expect(screen.getByDisplayValue('1234')).toBeOnTheScreen();
  await press('Next');
  await waitFor(() => expect(listModals()).toEqual([]));
});

test('the back button leaves an installation that never reports', async () => {
  const { submit, listPages } = await reachCode('android');
  await submit(playedCodes.neverReports);
  act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());
  expect(listPages()).toEqual([PICKED]);
});

describe('an installation that succeeds after its flow was closed', () => {
  const stored = ['Mobile', { isLatestBill: true }];

  async function leaveInstallation() {
    const flow = await reachCode('android');
    flow.queryClient.setQueryData(stored, {});
    played.pace = 1500;
    await flow.submit('1234');
    act(() => flow.navigation.goBack());
    act(() => flow.navigation.goBack());
    expect(flow.listModals()).toEqual([]);
    act(() => flow.navigation.navigate(ScreenNames.WEB_VIEW_MODAL));
    const outcome = new Promise((heard) => eSimInstaller.subscribe(heard));
    return { ...flow, succeed: () => act(() => outcome) };
  }

  test('is told and refetched, and closes nothing else', async () => {
    const { succeed, listToasts, listModals, queryClient } = await leaveInstallation();
    await succeed();
    expect(listToasts()).toEqual(["Jamie's eSIM has been successfully installed."]);
    expect(queryClient.getQueryState(stored)?.isInvalidated).toBe(true);
    expect(listModals()).toEqual([ScreenNames.WEB_VIEW_MODAL]);
  });

  test('is not told to the next customer', async () => {
    const { succeed, listToasts } = await leaveInstallation();
    raiseSignInNumber();
    await succeed();
    expect(listToasts()).toEqual([]);
  });
});

test.each([
  ['cannot hold an eSIM', () => Promise.resolve(false), eSim.deviceUnsupported],
  ['does not answer', () => Promise.reject(new Error('No service')), eSim.toast.error],
])('a phone that %s stays at the choice', async (_, answer, toast) => {
  jest.spyOn(eSimInstaller, 'isESimSupported').mockImplementationOnce(answer);
  const { press, listToasts, listPages, emitEvent } = renderESimFlow(PICKED, { sid: 'sim-jamie' });
  await press('Install on this device');
  await waitFor(() => expect(screen.UNSAFE_queryAllByType(Modal).length).toBe(0));
  expect(listToasts()).toEqual([toast]);
  expect(emitEvent).toHaveBeenCalledWith('app.error', PICKED, expect.anything());
  expect(listPages()).toEqual([PICKED]);
});

test('a plan that failed to load is asked for again by the error page', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { status: 503, when: 'query ESim', times: 1 });
  renderESimFlow(PICKED, { sid: 'sim-jamie' }, { standIn });
  fireEvent.press(await screen.findByTestId('error-screen-button'));
  expect(await screen.findByText("Install Jamie's eSIM")).toBeOnTheScreen();
});

test('without a plan there is an error, and no choice', async () => {
  renderESimFlow(PICKED);
  expect(await screen.findByTestId('error-screen-layout')).toBeOnTheScreen();
});
