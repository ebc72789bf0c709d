import type { Consumer } from './consumer';
import { createDataLayer } from './createDataLayer';

/** Writes down each operation that is called on it. */
function createListener(name: string, heard: string[]): Required<Consumer> {
  const hear = (operation: string) => () => {
    heard.push(`${name} ${operation}`);
  };
  return {
    initialiseConsumer: hear('starts'),
    handleEvent: hear('event'),
    handleSessionContextUpdate: hear('update'),
    handleStartTrace: hear('trace'),
    handleEndTrace: hear('end of trace'),
    terminateConsumer: hear('ends'),
  };
}

test('consumers hear everything in turn, and old ones end before new ones start', () => {
  const heard: string[] = [];
  const dataLayer = createDataLayer({});
  dataLayer.setConsumers([createListener('a', heard), createListener('b', heard)]);
  dataLayer.emitEvent('app.event', 'home');
  dataLayer.endTrace(dataLayer.startTrace('app.vantor', '/UserProfile'));
  dataLayer.setConsumers([createListener('c', heard)]);
  dataLayer.emitSessionContextUpdate('app.data.session.update', 'home', {});
  expect(heard).toEqual([
    ...['a starts', 'b starts', 'a event', 'b event', 'a trace', 'b trace'],
    ...['a end of trace', 'b end of trace', 'a ends', 'b ends', 'c starts', 'c update'],
  ]);
});

test('a consumer that fails harms neither the others nor the press behind the event', () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  const heard: string[] = [];
  const fail = () => {
    throw new Error('No survey today');
  };
  const dataLayer = createDataLayer({});
  dataLayer.setConsumers([
    { initialiseConsumer: fail, handleEvent: fail, terminateConsumer: fail },
    createListener('b', heard),
  ]);
  dataLayer.emitEvent('app.event', 'home');
  dataLayer.setConsumers([]);
  expect(heard).toEqual(['b starts', 'b event', 'b ends']);
  expect(report).toHaveBeenCalledTimes(3);
});

test('reports carry the session context of their moment', () => {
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
