import type { Route } from '@playwright/test';
import { expect, test } from './fixtures';
import { enterAs, signInAs } from './signInAs';

test('the logo is visible until the remote settings have loaded', async ({ page }) => {
  const settings = new Promise<Route>((resolve) => page.route('**/remote-config', resolve));
  await page.goto('/');
  await expect(page.getByTestId('orvo-logo-img')).toBeVisible();
  await expect(page.getByTestId('oauth-login')).toHaveCount(0);
  await (await settings).continue();
  await expect(page.getByTestId('oauth-login')).toBeVisible();
});

test('the app starts with default settings if the remote ones cannot be fetched', async ({
  page,
  operator,
}) => {
  operator.standIn.faults.set('remote-config', { drop: true });
  await page.goto('/');
  await expect(page.getByTestId('oauth-login')).toBeVisible();
});

test('a changed remote setting takes effect after 30 seconds', async ({ page, operator }) => {
  operator.standIn.remoteConfig.set({ feature_flag_enable_smart_home_tab_bar: false });
  await signInAs('Amara', page);
  const fifthTab = page.getByRole('tab').nth(4);
  await expect(fifthTab).toHaveText('Protect');

  operator.standIn.remoteConfig.set({ feature_flag_enable_smart_home_tab_bar: true });
  await page.reload();
  await expect(fifthTab).toHaveText('Protect');

  await page.clock.setFixedTime(Date.now() + 31_000);
  await page.reload();
  await expect(fifthTab).toHaveText('Smart Home');
});

test('the page preloads the script of the tabs, but only if a customer is signed in', async ({
  page,
}) => {
  const tabsScript = page.locator('head link[rel=preload][href*=behindSignIn]');
  async function openPageAlone() {
    await page.route('**/js/web/index-*', (route) => route.abort());
    await page.goto('/');
    await page.unrouteAll();
  }

  await openPageAlone();
  await expect(tabsScript).toHaveCount(0);

  await enterAs('Amara', page);
  await openPageAlone();
  await expect(tabsScript).toHaveCount(1);
});

test('a start that renews the tokens writes nothing to IndexedDB', async ({ page, operator }) => {
  await enterAs('Amara', page);
  const readRenewal = () => page.evaluate(() => localStorage.getItem('secret:renewal'));
  await page.addInitScript(() => {
    const { transaction } = IDBDatabase.prototype;
    IDBDatabase.prototype.transaction = function (...request) {
      if (request[1] === 'readwrite') sessionStorage.setItem('hasWritten', 'yes');
      return transaction.apply(this, request);
    };
  });

  operator.standIn.sessions.expireAccessTokens();
  await page.reload();
  await expect.poll(readRenewal).not.toBeNull();
  // Safari can suspend a page during such a write, and the next page would wait for it.
  expect(await page.evaluate(() => sessionStorage.getItem('hasWritten'))).toBeNull();
});
