import { expect, test } from './fixtures';
import { enterAs, signInAs } from './signInAs';

test('a screen that was opened offline says so, and loads once the network is back', async ({
  page,
  context,
}) => {
  await signInAs('Amara', page);
  const account = page.getByRole('link', { name: 'account' });
  await account.waitFor();

  await context.setOffline(true);
  await account.click();
  await expect(page.getByRole('alert').filter({ hasText: 'You are offline' })).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByRole('button', { name: 'Sign out' })).toBeVisible();
});

test('a screen whose script fails to load can be closed or retried', async ({ page }) => {
  await enterAs('Amara', page);

  await page.route('**/AccountManagementNavigator-*.js', (route) => route.abort(), { times: 1 });
  await page.getByRole('link', { name: 'account' }).click();
  await expect(page.getByRole('button', { name: 'Back to previous' })).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Sign out' })).toBeVisible();
});

test('the app starts offline and shows the tabs', async ({ page, context }) => {
  await enterAs('Niamh', page);

  // Only the servers are out of reach: as on a phone, the app's own scripts still load.
  await context.route('**/stand-in/**', (route) => route.abort());
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  await page.reload();

  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(page.getByTestId('loading-animation-screen')).toHaveCount(0);
});

test('hubs that were opened offline say so, and load once the network is back', async ({
  page,
  context,
}) => {
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'onLine', { get: () => !localStorage.isOffline });
    if (localStorage.isOffline) localStorage.removeItem('KOVA_OFFLINE_CACHE');
  });
  await enterAs('Amara', page);
  await context.route('**/stand-in/**', (route) => route.abort());
  await page.evaluate(() => localStorage.setItem('isOffline', 'yes'));
  await page.reload();

  const warning = page.getByTestId('offline-warning').filter({ visible: true });
  for (const name of ['TV', 'Smart Home', 'Mobile']) {
    await page.getByRole('tab', { name }).click();
    await expect(warning).toBeVisible();
  }

  await context.unroute('**/stand-in/**');
  await page.evaluate(() => {
    localStorage.removeItem('isOffline');
    window.dispatchEvent(new Event('online'));
  });
  await expect(page.getByRole('button', { name: /Maya/ })).toBeVisible();
  await page.getByRole('tab', { name: 'TV' }).click();
  await expect(page.getByText('Your Products', { exact: true })).toBeVisible();
});

test('a story or page that was opened offline can be closed', async ({ page, context }) => {
  await enterAs('Amara', page);
  const openers = [/Match day story/, /Show me around/].map((name) =>
    page.getByRole('button', { name }),
  );
  await openers[1]?.waitFor();
  await context.setOffline(true);

  for (const opener of openers) {
    await opener.press('Enter');
    await expect(page.getByTestId('offline-warning')).toBeVisible();
    await page.getByRole('button', { name: /Back to previous|Close content/ }).tap();
    await expect(page.getByTestId('offline-warning')).toHaveCount(0);
  }
});

test('"Try again" starts the app if cached responses cannot be rendered', async ({ page }) => {
  await enterAs('Amara', page);
  await expect.poll(() => page.evaluate(() => localStorage.KOVA_OFFLINE_CACHE)).toContain('Okafor');
  await page.goto('/signed-in.html');
  await page.evaluate(() => {
    const stored = JSON.parse(localStorage.KOVA_OFFLINE_CACHE);
    for (const { state } of stored.queries) state.data = {};
    localStorage.KOVA_OFFLINE_CACHE = JSON.stringify(stored);
  });

  await page.goto('/');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Hello Amara')).toBeVisible();
});

test('after an outage, "Try again" loads the stories and the slides', async ({
  page,
  operator: { standIn },
}) => {
  standIn.faults.set('content', { status: 500 });
  await enterAs('Amara', page);
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await tryAgain.waitFor();

  standIn.faults.clear();
  await tryAgain.click();
  await expect(page.getByTestId('stories-carousel')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Show me around' })).toBeVisible();
});
