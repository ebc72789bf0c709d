import { expect, test } from './fixtures';
import { enterAs } from './signInAs';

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

const tabs = {
  TV: 'my-orvo-tv',
  Broadband: 'broadband',
  Mobile: 'mobile',
  'Smart Home': 'smart-home',
  VIP: 'vip',
};

test('a visit to each tab logs no error', async ({ page, operator: { standIn } }) => {
  type Entry = { level: string; message: string };
  const list = (level: string) =>
    (standIn.logs.list() as Entry[])
      .filter((entry) => entry.level === level)
      .map(({ message }) => message);

  await enterAs('Amara', page);
  for (const [tab, hub] of Object.entries(tabs)) {
    await page.getByRole('tab', { name: tab }).click();
    await expect.poll(() => list('info')).toContain(`app.hub.navigate occurred in ${hub}`);
  }
  expect(list('error')).toEqual([]);
});
