import { CommonActions } from '@react-navigation/native';
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { mobile } from 'config/copy/mobile';
import { storeChange } from 'core/changes/storedChanges';
import { endSignIn } from 'core/session/currentSignIn';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { stored } from 'platform/storage/memory';
import Toast from 'react-native-toast-message';
import { refetchAll } from 'testing/refetchAll';
import { type Options, renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { balanceOf, roll, spend } from '../../../../../stand-in/mobile/stashpot';
import type { RollParams } from '../../shared/params';
import { StashpotRollDataModal } from './StashpotRollDataModal';

const name = ScreenNames.STASHPOT_ROLL_DATA_MODAL;

const openSheet = (params: RollParams = { hasEnoughDataToRoll: true }, options: Options = {}) =>
  renderInApp(null, {
    ...options,
    routes: [{ name, component: StashpotRollDataModal }],
    opens: { name, params },
  });

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const expectBalance = (text: string) =>
  waitFor(() => expect(screen.getByTestId('overlay-text')).toHaveTextContent(text));

afterEach(() => {
  stored.clear();
  onlineManager.setOnline(true);
});

test('rolls the selected amount into the selected SIM once, and tracks each status', async () => {
  const trackScreen = jest.fn();
  const { persona } = openSheet({ selectedSimId: 'sim-maya' }, { spies: { trackScreen } });
  await screen.findByText('Roll 1GB to Maya');
  await press('...144');
  fireEvent.press(screen.getByTestId('increment-button'));
  const button = screen.getByText('Roll 2GB to ...144');
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });

  expect(await screen.findByTestId('success-layout-text')).toHaveTextContent(
    /144 has an extra 2GB/,
  );
  await expectBalance('10.5GB');
  expect(persona.mobile.sims.map(({ rolledIn }) => rolledIn)).toEqual([0, 0, 2, 0]);

  await press('Roll more data');
  expect(await screen.findByText('Roll 1GB to Maya')).toBeOnTheScreen();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Maya/);
  expect(trackScreen.mock.calls.flat()).toEqual([
    'stashpot-native',
    'stashpot-native-success',
    'stashpot-native',
  ]);
});

test('scrolling selects a SIM only if the customer scrolls', async () => {
  openSheet();
  const list = await screen.findByTestId('stashpot-rollover-data-carousel');
  const scrollToEnd = () => fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 9000 } } });
  scrollToEnd();
  expect(screen.getByText('Roll 1GB to Amara')).toBeOnTheScreen();

  await act(async () => fireEvent(list, 'scrollBeginDrag'));
  scrollToEnd();
  expect(screen.getByText('Roll 1GB to ...144')).toBeOnTheScreen();
});

const partialResponse = { status: 200, body: { data: { mobile: null } } };

test.each([
  ['fails', { status: 500 }],
  ['returns a partial response', partialResponse],
])('still shows a success when the refetch after it %s', async (_, fault) => {
  const { standIn, queryClient } = openSheet();
  standIn.faults.set('gateway', { when: 'RollDataToPlan', delay: 1000, times: 1 });
  await press('Roll 1GB to Amara');
  await waitFor(() => expect(standIn.faults.list()).toEqual({}));
  standIn.faults.set('gateway', { when: 'query ', ...fault });
  await screen.findByTestId('success-layout-text');
  await refetchAll(queryClient);
  expect(screen.getByTestId('success-layout-text')).toBeOnTheScreen();
});

test('a sheet that is opened during a roll shows its result as soon as it ends', async () => {
  const { standIn, navigation } = openSheet();
  standIn.faults.set('gateway', { when: 'RollDataToPlan', delay: 2000, times: 1 });
  await press('Roll 1GB to Amara');
  await waitFor(() => expect(standIn.faults.list()).toEqual({}));
  act(() => navigation.goBack());
  act(() => navigation.dispatch(CommonActions.navigate(name, { hasEnoughDataToRoll: true })));

  await expect(screen.findByText('Roll 1GB to Amara', {}, { timeout: 500 })).rejects.toThrow();
  expect(await screen.findByTestId('success-layout-text')).toHaveTextContent(/Amara has an extra/);
  expect(screen.getByTestId('overlay-text')).toHaveTextContent('11.5GB');
  await press('Roll more data');
  expect(await screen.findByText('Roll 1GB to Amara')).toBeOnTheScreen();
});

test.each([
  ['is refused', partialResponse],
  [
    'gets an error response',
    { status: 200, body: { data: null, errors: [{ message: 'Refused' }] } },
  ],
  ['fails', { status: 500 }],
])('a roll that %s shows an error, and can be tried again', async (_, fault) => {
  const emitEvent = jest.fn();
  const { standIn } = openSheet(undefined, { spies: { emitEvent } });
  standIn.faults.set('gateway', { when: 'RollDataToPlan', ...fault });
  await press('Roll 1GB to Amara');

  await screen.findByTestId('failure-layout-text');
  await expectBalance('12.5GB');
  const message = 'Stashpot Roll Data Modal - User unable to roll data';
  expect(emitEvent).toHaveBeenCalledWith('app.error', name, expect.objectContaining({ message }));
  await press('Try again');
  expect(await screen.findByText('Roll 1GB to Amara')).toBeOnTheScreen();
});

test.each([
  ['the customer', noop, 1],
  ['nobody after a sign-out', endSignIn, 0],
])('if a roll fails after the sheet has closed, a toast tells %s', async (_, happen, times) => {
  const showToast = jest.spyOn(Toast, 'show').mockClear();
  // Called when the roll has failed, before the balance is refetched.
  const report = jest.fn(happen);
  const emitEvent = (action: string) => action === 'app.error' && report();
  const { standIn, navigation } = openSheet(undefined, { spies: { emitEvent } });
  standIn.faults.set('gateway', { when: 'RollDataToPlan', delay: 1000, status: 500, times: 1 });
  await press('Roll 1GB to Amara');
  await waitFor(() => expect(standIn.faults.list()).toEqual({}));
  act(() => navigation.goBack());

  await waitFor(() => expect(report).toHaveBeenCalled());
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(showToast).toHaveBeenCalledTimes(times);
});

const loseResponse = { when: 'RollDataToPlan', dropAnswer: true };

test.each([
  ['only its response is lost', loseResponse],
  [
    'the activity could not be fetched before it either',
    { when: 'GetStashpotActivity', status: 500, times: 1, next: loseResponse },
  ],
])('a roll succeeds if %s', async (_, fault) => {
  const { standIn, persona } = openSheet();
  standIn.faults.set('gateway', fault);
  await press('Roll 1GB to Amara');
  expect(await screen.findByTestId('success-layout-text')).toHaveTextContent(/Amara has an extra/);
  await expectBalance('11.5GB');
  expect(persona.mobile.sims[0]?.rolledIn).toBe(1);
});

test('after a lost connection, checks until the gateway confirms the roll', async () => {
  const standIn = createStandIn();
  const { respond } = standIn;
  standIn.faults.set('gateway', { when: 'RollDataToPlan', dropAnswer: true });
  standIn.respond = (request) =>
    respond(request).catch((lost) => {
      standIn.faults.set('gateway', { drop: true });
      throw lost;
    });
  const { persona } = openSheet(undefined, { standIn });
  await press('Roll 1GB to Amara');
  await screen.findByLabelText(mobile.stashpotRollData.checking);

  standIn.faults.clear();
  expect(await screen.findByTestId('success-layout-text')).toHaveTextContent(/Amara has an extra/);
  await expectBalance('11.5GB');
  expect(persona.mobile.sims[0]?.rolledIn).toBe(1);
});

test('after a restart, the sheet shows the result of a roll before it offers another one', async () => {
  const standIn = createStandIn();
  const sent = { simId: 'sim-maya', amount: '4GB', count: 0 };
  await storeChange('roll', { sent, press: '', openUntil: Date.now() + 20_000 });
  const { persona } = openSheet(undefined, { standIn });
  await waitFor(() => expect(screen.getByTestId('shimmer-loading')).toBeOnTheScreen());
  roll(persona.mobile, 'sim-maya', '4GB');
  expect(await screen.findByTestId('success-layout-text')).toHaveTextContent(
    /Maya has an extra 4GB/,
  );
  await expectBalance('8.5GB');
});

test('without the activity, newly saved data is not taken for an earlier roll', async () => {
  const standIn = createStandIn();
  const sent = { simId: 'sim-maya', amount: '1GB', balance: '12.5GB' };
  await storeChange('roll', { sent, press: '', openUntil: Date.now() });
  const saved = { day: '2026-03-30', type: 'SAVED', amount: 1 } as const;
  standIn.personas.find('amara')?.mobile.stashpot.push(saved);
  standIn.faults.set('gateway', { when: 'GetStashpotActivity', status: 500 });
  openSheet(undefined, { standIn });
  expect(await screen.findByText('Roll 1GB to Amara')).toBeOnTheScreen();
  await expectBalance('13.5GB');
});

test.each([
  ['1GB into the same SIM', 'sim-amara', '1GB', 'failure', '11.5GB'],
  ['2GB into the same SIM', 'sim-amara', '2GB', 'success', '9.5GB'],
  ['1GB into another SIM', 'sim-maya', '1GB', 'success', '10.5GB'],
])(
  'if another phone has rolled %s, a roll of 1GB is right',
  async (_, simId, other, end, balance) => {
    const { persona } = openSheet();
    await screen.findByText('Roll 1GB to Amara');
    roll(persona.mobile, simId, other);
    await press('Roll 1GB to Amara');
    await screen.findByTestId(`${end}-layout-text`);
    await expectBalance(balance);
  },
);

test('a roll without a network fails at once and is not sent later', async () => {
  const { standIn, persona, queryClient } = openSheet();
  await screen.findByText('Roll 1GB to Amara');
  onlineManager.setOnline(false);
  standIn.faults.set('gateway', { drop: true });
  await press('Roll 1GB to Amara');
  await screen.findByTestId('failure-layout-text');

  standIn.faults.clear();
  act(() => onlineManager.setOnline(true));
  await refetchAll(queryClient);
  expect(balanceOf(persona.mobile)).toBe(12.5);
});

test('shows a success even if too little data is left for another roll', async () => {
  const standIn = createStandIn();
  const gwen = standIn.personas.find('gwen');
  if (gwen) spend(gwen.mobile, 1);
  openSheet(undefined, { as: 'gwen', standIn });
  await press('Roll 1GB to Gwen');
  await expectBalance('500MB');

  await press('Roll more data');
  expect(await screen.findByTestId('restricted-text')).toBeOnTheScreen();
});

test('stays ready while the activity is on top of it, and sends nothing', async () => {
  const activity = ScreenNames.STASHPOT_ACTIVITY_MODAL;
  const { standIn, queryClient, navigation } = renderInApp(null, {
    routes: [{ name, component: StashpotRollDataModal }, { name: activity }],
  });
  queryClient.setQueryDefaults(['FetchStashpotRollOptions'], { staleTime: 60_000 });
  act(() => navigation.dispatch(CommonActions.navigate(name, { hasEnoughDataToRoll: true })));
  await press('View Stashpot activity');
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(activity));

  standIn.faults.set('gateway', { when: 'FetchStashpotRollOptions', status: 503 });
  await refetchAll(queryClient);
  act(() => navigation.goBack());
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.getByText('Roll 1GB to Amara')).toBeOnTheScreen();
});

test('allows a roll once a refetch shows that enough data has been saved', async () => {
  const { persona, queryClient } = openSheet({ hasEnoughDataToRoll: 'false' }, { as: 'jamie' });
  await screen.findByTestId('restricted-text');
  expect(queryClient.getQueryData(['FetchStashpotRollOptions', {}])).toBeUndefined();

  persona.mobile.stashpot.push({ day: '2026-03-30', type: 'SAVED', amount: 1 });
  await refetchAll(queryClient);
  expect(await screen.findByText('Roll 1GB to My phone')).toBeOnTheScreen();
});

const offering = (rollOptions: object) => ({
  when: 'FetchStashpotRollOptions',
  status: 200,
  body: { data: { mobile: { account: { stashpot: { rollOptions } } } } },
});

test.each([
  ['User unable to view roll screen', { when: 'StashpotRollData', status: 500 }],
  ['User unable to view roll screen', { when: 'StashpotRollData', ...partialResponse }],
  ['User unable to view roll screen', { when: 'FetchStashpotRollOptions', status: 500 }],
  ['No Eligible Plans Available', offering({ eligiblePlans: [], availableIncrements: ['1GB'] })],
  [
    'No Stepper Increments Available',
    offering({ eligiblePlans: ['sim-maya'], availableIncrements: ['1GB', ''] }),
  ],
])('shows the error layout and reports "%s"', async (problem, fault) => {
  const standIn = createStandIn();
  const emitEvent = jest.fn();
  standIn.faults.set('gateway', fault);
  openSheet({ fromDeeplink: 'fromDeeplink' }, { standIn, spies: { emitEvent } });

  await screen.findByTestId('error-screen-layout');
  const message = `Stashpot Roll Data Modal - ${problem}`;
  expect(emitEvent).toHaveBeenCalledWith('app.error', name, expect.objectContaining({ message }));
});

test('a SIM’s name cannot add a link to the success message', async () => {
  const standIn = createStandIn();
  const nasty = '[Me](https://elsewhere.example)';
  Object.assign(standIn.personas.find('amara')?.mobile.sims[0] ?? {}, { name: nasty });
  openSheet(undefined, { standIn });
  await press(`Roll 1GB to ${nasty}`);
  expect(await screen.findByTestId('success-layout-text')).toHaveTextContent(nasty, {
    exact: false,
  });
});
