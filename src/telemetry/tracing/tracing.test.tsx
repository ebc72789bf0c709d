import { trace } from '@opentelemetry/api';
import { act, render, screen } from '@testing-library/react-native';
import { openSpans } from 'core/dataLayer/tracing';
import { traceRequest } from 'core/gateway/traceRequest';
import { LoggerContext } from 'core/logger/useLogger';
import { changeAppState } from 'platform/appState/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import { tracing } from 'platform/tracing';
import { Text } from 'react-native';
import { signInTo } from 'testing/signInTo';
import { createDataLayer } from '../dataLayer/createDataLayer';
import { createOpenTelemetryConsumer } from './createOpenTelemetryConsumer';
import { TraceProvider } from './TraceProvider';

const logger = { info: jest.fn(), warn: jest.fn(), error: jest.fn(), forceFlush: jest.fn() };
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function startApp() {
  const { standIn } = signInTo();
  render(
    <LoggerContext value={logger}>
      <TraceProvider Splash={() => <Text>splash</Text>}>
        <Text>app</Text>
      </TraceProvider>
    </LoggerContext>,
  );
  await wait(0);
  const dataLayer = createDataLayer({ os: 'ios', experiments: [{ decision: 'on' }] });
  dataLayer.setConsumers([createOpenTelemetryConsumer(logger)]);

  const exported = async (name: string, after = 3000) => {
    await wait(after);
    return standIn.traces.list().filter((span) => span.name === name);
  };
  const request = async (name: string) => {
    const traced = await traceRequest('app.vantor', name, dataLayer);
    traced?.end();
    return traced?.traceparent;
  };
  return { ...dataLayer, exported, request };
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  jest.restoreAllMocks();
  jest.clearAllMocks();
  trace.disable();
  openSpans.clear();
  remoteValues.feature_flag_enable_embrace_trace = true;
});

test('exports a request as a child of its screen, with the ids from its header', async () => {
  const { startTrace, endTrace, request, exported } = await startApp();
  const id = startTrace('app.screen.navigate', 'home', undefined, true, { os: 'other', tab: 1 });
  const header = await request('query/Bill');
  endTrace(id);

  const [home] = await exported('home');
  const [bill] = await exported('query/Bill');
  expect(header).toBe(`00-${home?.traceId}-${bill?.spanId}-01`);
  expect(bill?.parentSpanId).toBe(home?.spanId);
  expect(home?.attributes).toEqual({
    action: 'app.screen.navigate',
    os: 'ios',
    'metaData.os': 'other',
    tab: 1,
    experiments: '[{"decision":"on"}]',
  });
});

test('ends the session in the background, but keeps the screen as the parent of later requests', async () => {
  const { startTrace, endTrace, emitEvent, request, exported } = await startApp();
  const id = startTrace('app.screen.navigate', 'home', undefined, true);
  changeAppState(false);
  emitEvent('app.interaction.end', 'app');
  const [duration] = await exported('app.session.duration');
  expect(duration?.attributes).toMatchObject({ interrupted: true, os: 'ios' });

  changeAppState(true);
  await request('query/Bill');
  await request('query/Bill');
  endTrace(id);
  const [home] = await exported('home');
  expect(home?.attributes.interrupted).toBe(true);
  const parents = (await exported('query/Bill')).map(({ parentSpanId }) => parentSpanId);
  expect(parents).toEqual([home?.spanId, home?.spanId]);
  expect(await exported('app.session')).toHaveLength(2);
  expect([...logger.warn.mock.calls, ...logger.error.mock.calls]).toEqual([]);
});

test('posts the length of a visit at once, because Android stops all timers in the background', async () => {
  const { startTrace, emitEvent, exported } = await startApp();
  startTrace('app.screen.navigate', 'home', undefined, true);
  changeAppState(false);
  emitEvent('app.interaction.end', 'app');
  expect(await exported('app.session.duration', 0)).toHaveLength(1);
});

test('updates the customer’s id on a span that is open during a change of customer', async () => {
  const { emitSessionContextUpdate, startTrace, endTrace, exported } = await startApp();
  emitSessionContextUpdate('update', 'test', { customerTrackingId: 'first' });
  const id = startTrace('app.screen.navigate', 'login');
  emitSessionContextUpdate('update', 'test', { customerTrackingId: 'second' });
  endTrace(id);
  expect(await exported('login')).toMatchObject([{ attributes: { customerTrackingId: 'second' } }]);
});

test('logs traces and sessions that end without having started', async () => {
  const { endTrace, emitEvent } = await startApp();
  endTrace('unknown');
  emitEvent('app.interaction.end', 'app');
  expect(logger.warn.mock.lastCall[0].message).toBe('OpenTelemetry trace ended without starting');
  expect(logger.error).toHaveBeenCalledWith(expect.stringContaining('No root trace found'));
});

test('starts nothing and opens no spans while tracing is disabled', async () => {
  remoteValues.feature_flag_enable_embrace_trace = false;
  const start = jest.spyOn(tracing, 'start');
  const { startTrace } = await startApp();
  startTrace('app.screen.navigate', 'home');
  expect([start.mock.calls, openSpans.size]).toEqual([[], 0]);
});

test.each([
  ['start', 'app.trace-provider.init-embrace'],
  ['getTracerProvider', 'app.trace-provider.embrace-provider'],
] as const)('runs the app without tracing if `%s` fails', async (step, key) => {
  jest.spyOn(tracing, step).mockRejectedValue(new Error('No'));
  const { request } = await startApp();
  expect(screen.getByText('app')).toBeOnTheScreen();
  expect(logger.error.mock.calls).toEqual([[expect.objectContaining({ key })]]);
  expect(await request('query/Bill')).toBeUndefined();
});

test('shows the app after five seconds if the service does not respond', async () => {
  jest.spyOn(tracing, 'start').mockReturnValue(new Promise(() => {}));
  await startApp();
  await wait(4999);
  expect(screen.getByText('splash')).toBeOnTheScreen();
  await wait(1);
  expect(screen.getByText('app')).toBeOnTheScreen();
});
