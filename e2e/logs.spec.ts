import { expect, test } from './fixtures';

test('logs reach the log service even if the first request fails', async ({ page, operator }) => {
  const { faults, logs } = operator.standIn;
  faults.set('logs', { status: 503, times: 1 });
  await page.goto('/');
  await expect
    .poll(() => logs.list())
    .toContainEqual(
      expect.objectContaining({
        level: 'info',
        key: 'app.data.session.update',
        message: 'app.data.session.update occurred in session.updater.redux',
        custom: expect.objectContaining({ os: 'web', authenticated: false }),
      }),
    );
  expect(faults.list()).toEqual({});
});
