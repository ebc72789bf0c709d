import type { Consumer } from './consumer';
import { createDataLayer } from './createDataLayer';

/** Returns a consumer that records the name of each operation that is called. */
function createRecorder(name: string, calls: string[]): Required<Consumer> {
  const record = (operation: string) => () => {
    calls.push(`${name} ${operation}`);
  };
  return {
    initialiseConsumer: record('starts'),
    handleEvent: record('event'),
    handleSessionContextUpdate: record('update'),
    handleStartTrace: record('trace'),
    handleEndTrace: record('end of trace'),
    terminateConsumer: record('ends'),
  };
}

test('calls the consumers in order, and terminates the old ones before it starts new ones', () => {
  const calls: string[] = [];
  const dataLayer = createDataLayer({});
  dataLayer.setConsumers([createRecorder('a', calls), createRecorder('b', calls)]);
  dataLayer.emitEvent('app.event', 'home');
  dataLayer.endTrace(dataLayer.startTrace('app.vantor', '/UserProfile'));
  dataLayer.setConsumers([createRecorder('c', calls)]);
  dataLayer.emitSessionContextUpdate('app.data.session.update', 'home', {});
  expect(calls).toEqual([
    ...['a starts', 'b starts', 'a event', 'b event', 'a trace', 'b trace'],
    ...['a end of trace', 'b end of trace', 'a ends', 'b ends', 'c starts', 'c update'],
  ]);
});

test('an error in one consumer affects neither the other consumers nor the caller', () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  const calls: string[] = [];
  const fail = () => {
    throw new Error('No survey today');
  };
  const dataLayer = createDataLayer({});
  dataLayer.setConsumers([
    { initialiseConsumer: fail, handleEvent: fail, terminateConsumer: fail },
    createRecorder('b', calls),
  ]);
  dataLayer.emitEvent('app.event', 'home');
  dataLayer.setConsumers([]);
  expect(calls).toEqual(['b starts', 'b event', 'b ends']);
  expect(report).toHaveBeenCalledTimes(3);
});

test('each report contains the session context at that time', () => {
  const handleEvent = jest.fn();
  const dataLayer = createDataLayer({ os: 'ios', carrier: 'Orvo' });
  dataLayer.setConsumers([{ handleEvent }]);
  dataLayer.emitEvent('app.event', 'home', { step: 1 });
  dataLayer.emitSessionContextUpdate('app.data.session.update', 'home', { carrier: undefined });
  dataLayer.emitEvent('app.event', 'home');
  expect(handleEvent.mock.calls).toEqual([
    [
      expect.objectContaining({
        metaData: { step: 1 },
        sessionContext: { os: 'ios', carrier: 'Orvo' },
      }),
    ],
    [expect.objectContaining({ sessionContext: { os: 'ios', carrier: undefined } })],
  ]);
});
