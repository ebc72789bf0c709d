import { linkService } from 'platform/linkService';
import { handleSourcepointError, handleSourcepointFinishedEvent } from './handlers';

test.each([
  [{ code: 7 }, '{"code":7}'],
  [undefined, 'Unknown error sourcepoint error'],
])('reports the error %j as %s', (error, message) => {
  const emitEvent = jest.fn();
  handleSourcepointError(error, emitEvent);
  expect(emitEvent.mock.calls).toEqual([
    ['app.sourcepoint.error', 'hook.useSourcePoint', { message }],
  ]);
});

test.each([
  ['no manager', undefined, [{ message: 'Consent manager is not defined' }]],
  ['a manager that throws an error', { getUserData: () => Promise.reject(new Error('Gone')) }, []],
])('with %s, the consents do not change', async (_, manager, reports) => {
  const [change, emitEvent] = [jest.fn(), jest.fn()];
  handleSourcepointFinishedEvent(change, change, emitEvent, manager);
  await new Promise(setImmediate);

  expect(change).not.toHaveBeenCalled();
  expect(emitEvent.mock.calls.map(([, , report]) => report)).toEqual(reports);
});

test('a vendor that the stored choice does not include has no consent', async () => {
  const setTracking = jest.spyOn(linkService, 'setTracking');
  const enableAnalytics = jest.fn();
  handleSourcepointFinishedEvent(enableAnalytics, jest.fn(), jest.fn(), {
    getUserData: async () => ({ gdpr: { vendorGrants: {} } }),
  });
  await new Promise(setImmediate);
  expect([enableAnalytics.mock.calls, setTracking.mock.calls]).toEqual([[[false]], [[false]]]);
});
