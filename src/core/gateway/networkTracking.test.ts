import { emitNetworkTrackingEvent } from './networkTracking';

test.each([
  ['query Mobile', true],
  ['query ESim', false],
])('whether the request and response of %s are reported: %s', (operation, isReported) => {
  const emitEvent = jest.fn();
  const data = JSON.stringify({ query: `${operation} { a }`, variables: { text: 'Marmalade' } });
  const details = { error: false, cacheHit: false, responsePayload: 'Marmalade' };

  emitNetworkTrackingEvent({ url: '/graphql', data }, emitEvent, details);

  expect(emitEvent).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(emitEvent.mock.calls).includes('Marmalade')).toBe(isReported);
});
