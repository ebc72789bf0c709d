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

test.each([
  [false, 'Network tracking failed: '],
  [true, 'Network error tracking failed: '],
])('a report that fails does not affect a request with the error %s', (error, warning) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const emitEvent = () => {
    throw new Error('Full');
  };
  emitNetworkTrackingEvent({}, emitEvent, { error, cacheHit: false, responsePayload: '' });
  expect(warn).toHaveBeenLastCalledWith(warning, 'Full');
});
