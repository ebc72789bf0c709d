import { act, fireEvent, screen } from '@testing-library/react-native';
import { useChange } from 'core/changes/useChange';
import { QClientProvider } from 'core/gateway/cache/QClientProvider';
import { addTask } from 'core/session/openTasks';
import { setLastAppInteractionStart } from 'core/store/appStatusSlice';
import { setUser } from 'core/store/userSlice';
import { changeAppState } from 'platform/appState/memory';
import { remoteConfig, remoteValues } from 'platform/remoteConfig/memory';
import type { ReactElement, ReactNode } from 'react';
import { AccessibilityInfo, Linking, Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { pod } from '../../../../stand-in/content/editor';
import { createStandIn } from '../../../../stand-in/createStandIn';
// Loaded in advance, so that the first test does not have to wait for it.
import '../blocking/BlockingMode';
import { AppStatusCheck } from './AppStatusCheck';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const app = () => screen.queryByText('The app');

async function start(
  values: object = {},
  options?: Parameters<typeof renderInApp>[1],
  screens?: ReactNode,
) {
  Object.assign(remoteValues, values);
  const started = renderInApp(
    <AppStatusCheck>
      <Text>The app</Text>
      {screens}
    </AppStatusCheck>,
    options,
  );
  await pass(0);
  return started;
}

/** Functions that end what the customer is in the middle of. */
const endings: (() => void)[] = [];

function WifiForm() {
  const { mutate } = useChange({
    name: 'Wi-Fi',
    prepare: async () => 'password',
    send: () => new Promise<void>((resolve) => endings.push(resolve)),
    isMade: async () => false,
  });
  return <Text onPress={() => mutate()}>Save</Text>;
}

async function leaveAndReturn(absence = 0) {
  act(() => changeAppState(false));
  jest.setSystemTime(Date.now() + absence);
  await act(async () => changeAppState(true));
}

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-01T09:00:00Z') }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  for (const key of Object.keys(remoteValues)) delete remoteValues[key];
});

describe('blocking screens', () => {
  const alert = JSON.stringify({
    heading: 'Back at noon',
    subHeading: 'Sorry',
    body: 'We are on it.',
    ctas: [{ text: 'Service status', url: '/status' }],
  });

  test('checks for maintenance each time the customer returns, and shows the pod’s text', async () => {
    await start();
    remoteValues.show_maintenance_mode = true;
    await leaveAndReturn();
    await screen.findByText('Back soon');
    expect(app()).toBeNull();

    remoteValues.show_maintenance_mode = false;
    await leaveAndReturn();
    expect(app()).toBeOnTheScreen();
  });

  test('shows the pod’s latest text if the app starts during maintenance', async () => {
    const standIn = createStandIn();
    // Nothing is requested until the stored responses have been restored.
    const surround = (screens: ReactElement) => <QClientProvider>{screens}</QClientProvider>;
    const startApp = () =>
      start({ show_maintenance_mode: true, cache_persist_offline: true }, { standIn, surround });
    await startApp();
    expect(await screen.findByText('Back soon')).toBeOnTheScreen();
    await leaveAndReturn();
    screen.unmount();

    standIn.content.publish(pod('zuviz3.maintenanceMode', { heading: 'Back on Friday' }));
    await startApp();
    expect(await screen.findByText('Back on Friday')).toBeOnTheScreen();
    await leaveAndReturn();
    screen.unmount();

    standIn.faults.set('content', { status: 503 });
    await startApp();
    expect(await screen.findByText('Maintenance Mode')).toBeOnTheScreen();
  });

  test('the remote setting replaces the pod’s text, except for a required update', async () => {
    const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
    await start({ show_maintenance_mode: true, maintenance_mode_alert: alert });
    await screen.findByText('Back at noon');
    expect(screen.getByTestId('service-status')).toBeOnTheScreen();

    remoteValues.force_upgrade_v3 = '11.0.0';
    await leaveAndReturn();
    await screen.findByText('Time for an update');
    await act(async () => fireEvent.press(screen.getByText('Update now')));
    expect(open).toHaveBeenCalledWith(expect.stringContaining('app-store'));
  });

  test('shows the default text if the pod is slow, and keeps it when the pod arrives', async () => {
    const standIn = createStandIn();
    standIn.faults.set('content', { delay: 8000 });
    await start({ show_maintenance_mode: true }, { standIn });
    await pass(4900);
    expect(screen.queryByText('Maintenance Mode')).toBeNull();
    await pass(100);
    await pass(MINUTE);
    expect(screen.getByText('Maintenance Mode')).toBeOnTheScreen();
  });

  test('shows the default text if editors have published the pod without a text', async () => {
    const standIn = createStandIn();
    const body = { data: [{ attributes: { key: 'zuviz3.maintenanceMode', heading: '' } }] };
    standIn.faults.set('content', { status: 200, body });
    await start({ show_maintenance_mode: true }, { standIn });
    expect(await screen.findByText('Maintenance Mode')).toBeOnTheScreen();
  });
});

test('the queue opens the app automatically, and returns only after another check', async () => {
  const settings = { enabled: true, waitTimeMins: 3, exemptTimeMins: 5, message: 'Please wait' };
  // In heavy traffic, fetching the settings may fail too.
  const fetch = jest.spyOn(remoteConfig, 'fetchAndActivate').mockRejectedValue(new Error('busy'));
  const { store } = await start({ waiting_room: JSON.stringify(settings) });

  for (const [wait, text] of [
    [0, 'Checking place in queue...'],
    [1000, 'Please return in 2 minutes to continue your journey.'],
    [MINUTE, 'Please return in 1 minute to continue your journey.'],
    [MINUTE, 'You will be directed into the app shortly.'],
  ] as const) {
    await pass(wait);
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  fetch.mockClear();
  await pass(MINUTE);
  expect(app()).toBeOnTheScreen();
  expect(fetch).toHaveBeenCalledTimes(1);

  await leaveAndReturn();
  await pass(10 * MINUTE);
  // Their turn has ended. The app re-renders, and stays open as long as they use it.
  act(() => void store.dispatch(setUser({ optimizelyId: 'new' })));
  expect(app()).toBeOnTheScreen();

  await leaveAndReturn();
  await pass(1000);
  await pass(1000);
  expect(screen.getByText(/return in 2 minutes/)).toBeOnTheScreen();
});

describe('while the customer is in the middle of something', () => {
  const begin = {
    'a task': () => endings.push(addTask(() => true)),
    'a change': () => fireEvent.press(screen.getByText('Save')),
  };
  const end = () => act(async () => endings.pop()?.());

  async function startWith(task: keyof typeof begin) {
    await start({}, {}, <WifiForm />);
    await act(async () => void begin[task]());
    remoteValues.show_maintenance_mode = true;
    await leaveAndReturn();
    await pass(20_000);
    expect(app()).toBeOnTheScreen();
  }

  test.each(['a task', 'a change'] as const)(
    'a gate does not close until %s ends',
    async (task) => {
      await startWith(task);
      await end();
      await pass(1000);
      expect(app()).toBeOnTheScreen();
      await pass(2000);
      await screen.findByText('Back soon');
    },
  );

  const update = { force_upgrade_v3: '11.0.0' };
  test.each([
    ['a required update closes the app after half an hour away', 30, update, false, false],
    ['a required update waits after a shorter absence', 29, update, false, true],
    ['a required update waits if a change was in flight', 30, update, true, true],
    ['maintenance waits after any absence', 300, { show_maintenance_mode: true }, false, true],
  ])('%s', async (_, minutes, values, isChanging, staysOpen) => {
    await start({}, {}, <WifiForm />);
    await act(async () => void begin['a task']());
    if (isChanging) await act(async () => void begin['a change']());
    Object.assign(remoteValues, values);
    await leaveAndReturn(minutes * MINUTE);
    await pass(10_000);
    if (isChanging) await end();
    await pass(10_000);
    expect(!!app()).toBe(staysOpen);
    await end();
  });

  test('a gate stays open for the next task, and if there is no reason left to close', async () => {
    await startWith('a task');
    await end();
    await pass(1000);
    act(() => void begin['a task']());
    await pass(MINUTE);
    expect(app()).toBeOnTheScreen();

    jest.spyOn(remoteConfig, 'fetchAndActivate').mockImplementation(async () => {
      remoteValues.show_maintenance_mode = false;
    });
    await end();
    await pass(MINUTE);
    expect(app()).toBeOnTheScreen();
  });
});

const queue = (times: object) =>
  JSON.stringify({ enabled: true, waitTimeMins: 1, exemptTimeMins: 5, message: 'Wait', ...times });

test.each([
  ['a turn of 0 minutes', { exemptTimeMins: 0 }],
  ['a negative waiting time', { waitTimeMins: -15 }],
])('the queue opens the app even if the operator has set %s', async (_, times) => {
  jest.spyOn(console, 'warn').mockReturnValue();
  await start({ waiting_room: queue(times) });
  await pass(1000);
  await pass(MINUTE);
  expect(app()).toBeOnTheScreen();
});

test('a customer waits no longer than the others once the operator has corrected the time', async () => {
  await start({ waiting_room: queue({ waitTimeMins: 180_000 }) });
  await pass(1000);
  remoteValues.waiting_room = queue({ waitTimeMins: 3 });
  await leaveAndReturn();
  await pass(1000);
  await pass(1000);
  expect(screen.getByText(/return in 2 minutes/)).toBeOnTheScreen();
});

test('a customer who joined the queue with a fast clock waits no longer than the others', async () => {
  const settings = { enabled: true, waitTimeMins: 3, exemptTimeMins: 5, message: 'Please wait' };
  await start({ waiting_room: JSON.stringify(settings) });
  await pass(1000);
  jest.setSystemTime(Date.now() - DAY);
  await pass(1000);
  await pass(1000);
  expect(screen.getByText(/return in 2 minutes/)).toBeOnTheScreen();
});

test('reports the length of each visit, even if it ends before the settings have loaded', async () => {
  const emitEvent = jest.fn();
  const { store } = await start({}, { spies: { emitEvent } });
  act(() => void store.dispatch(setLastAppInteractionStart(Date.now() - 7 * DAY)));
  jest.spyOn(remoteConfig, 'fetchAndActivate').mockReturnValue(new Promise(() => {}));

  act(() => changeAppState(false, 'inactive'));
  act(() => changeAppState(false, 'background'));
  await pass(20_000);
  act(() => changeAppState(true));
  await pass(3400);
  await leaveAndReturn();

  expect(emitEvent.mock.calls.map(([event, , details]) => [event, details])).toEqual([
    ['app.interaction.end', undefined],
    ['app.interaction.start', { timeSinceLastSession: 20 }],
    ['app.interaction.end', { sessionDuration: 3 }],
    ['app.interaction.start', undefined],
  ]);
});

test('stores whether the system asks for reduced motion', async () => {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
  const listen: jest.SpyInstance = jest.spyOn(AccessibilityInfo, 'addEventListener');
  const { store } = await start();
  const wantsLess = () => store.getState().appStatus.isReduceMotionsEnabled;
  expect(wantsLess()).toBe(true);

  const [event, onChange] = listen.mock.lastCall;
  expect(event).toBe('reduceMotionChanged');
  act(() => onChange(false));
  expect(wantsLess()).toBe(false);
});
