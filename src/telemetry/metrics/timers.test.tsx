import { act, render } from '@testing-library/react-native';
import { changeAppState } from 'platform/appState/memory';
import { reportNetworkState } from 'platform/network/memory';
import type { PropsWithChildren } from 'react';
import { Listener } from 'testing/Listener';
import { LoadProfiler } from './LoadProfiler';
import { PerformanceMeasureView } from './PerformanceMeasureView';
import { TTIProvider } from './TTIProvider';
import { useProfiler } from './useProfiler';

const LOAD = 'app.component.lifecycle.load';
const emitEvent = jest.fn();
const openTraces = new Set<string>();
let traces = 0;

function startTrace() {
  const id = String(++traces);
  openTraces.add(id);
  return id;
}

const wrapper = ({ children }: PropsWithChildren) => (
  <Listener emitEvent={emitEvent} startTrace={startTrace} endTrace={(id) => openTraces.delete(id)}>
    <TTIProvider>{children}</TTIProvider>
  </Listener>
);

beforeEach(() => {
  jest.useFakeTimers();
  emitEvent.mockClear();
  openTraces.clear();
});

const bill = (isLoading: boolean, key?: string) => (
  <PerformanceMeasureView key={key} id="bill" isLoading={isLoading} />
);

test('measures the time until a screen has loaded, and restarts when the screen mounts again', () => {
  const { rerender } = render(bill(true, 'first'), { wrapper });
  jest.advanceTimersByTime(100);
  rerender(bill(true, 'second'));
  expect(openTraces.size).toBe(1);
  jest.advanceTimersByTime(250);
  rerender(bill(false, 'second'));
  expect(emitEvent.mock.calls).toEqual([[LOAD, 'bill', { duration: 250 }]]);
  expect(openTraces.size).toBe(0);
});

test('does not measure the time without a network', () => {
  const { rerender } = render(bill(true), { wrapper });
  const connect = (isConnected: boolean) =>
    act(() => reportNetworkState({ type: 'wifi', isConnected, isInternetReachable: null }));
  jest.advanceTimersByTime(40);
  const traceOfScreen = [...openTraces];
  connect(false);
  jest.advanceTimersByTime(60_000);
  // A newer trace would become the parent of the requests of other screens.
  expect([...openTraces]).toEqual(traceOfScreen);
  connect(true);
  jest.advanceTimersByTime(250);
  rerender(bill(false));
  connect(false);
  expect(emitEvent.mock.calls).toEqual([[LOAD, 'bill', { duration: 250 }]]);
  expect(openTraces.size).toBe(0);
});

test('stops the timers when the app moves to the background', () => {
  const { rerender } = render(bill(true), { wrapper });
  jest.advanceTimersByTime(40);
  changeAppState(false);
  expect(openTraces.size).toBe(0);
  rerender(bill(false));
  expect(emitEvent.mock.calls).toEqual([
    [LOAD, 'bill', { duration: 40, message: 'TTI duration ended early.' }],
    ['app.event', 'bill', { message: 'Timer with ID bill was not found.' }],
  ]);
});

function Content(content: Parameters<typeof useProfiler>[0]) {
  useProfiler(content);
  return null;
}

test('reports only the first content of a hub', () => {
  const hub = (id: string, isLoading: boolean) => (
    <LoadProfiler>
      <Content id={id} isLoading={isLoading} />
    </LoadProfiler>
  );
  const { rerender } = render(hub('tv', true), { wrapper });
  jest.advanceTimersByTime(300);
  rerender(hub('tv', false));
  rerender(hub('product', false));
  expect(emitEvent.mock.calls).toEqual([[LOAD, 'tv', { timeToLoadMillis: 300 }]]);
});
