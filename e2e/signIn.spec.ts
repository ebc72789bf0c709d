import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { openSignInPage, signInAs, signOut } from './signInAs';

/** The app has opened, with nothing still on its way. */
async function seeTabs(page: Page, count: number) {
  await expect(page.getByRole('tab')).toHaveCount(count);
  await expect(page.getByTestId('loading-animation-screen')).toHaveCount(0);
}
const login = (page: Page) => page.getByTestId('oauth2-login-screen');

test('a customer signs in, stays signed in, and leaves nothing behind', async ({
  page,
  context,
}) => {
  await signInAs('Amara', page);
  await seeTabs(page, 6);
  await page.reload();
  await seeTabs(page, 6);

  await signOut(page);
  await expect(login(page)).toBeVisible();
  await page.reload();
  await expect(login(page)).toBeVisible();
  await expect.poll(() => page.evaluate(() => document.cookie)).toBe('');
  // The answers that a reload can ask for again.
  await expect.poll(() => context.serviceWorkers()[0]?.evaluate('answers.size')).toBe(0);
});

test('whoever closes the sign-in page can open it again', async ({ page }) => {
  await page.goto('/');
  const first = await openSignInPage(page);
  await first.getByRole('button', { name: 'Cancel' }).click();
  const second = await openSignInPage(page);
  await expect(page.getByText("We couldn't log you in")).toHaveCount(0);
  await second.getByRole('button', { name: 'Niamh' }).click();
  await seeTabs(page, 5);
});

test('two browser tabs share one sign-in, though its refresh token works once', async ({
  page,
  context,
  operator,
}) => {
  await signInAs('Amara', page);
  await seeTabs(page, 6);
  const other = await context.newPage();
  await other.goto('/');
  await seeTabs(other, 6);

  for (let round = 0; round < 2; round += 1) {
    operator.standIn.sessions.expireAccessTokens();
    await Promise.all([page.reload(), other.reload()]);
    await seeTabs(page, 6);
    await seeTabs(other, 6);
  }

  await signOut(page);
  await expect(login(other)).toBeVisible();
});

test('a page that is reloaded while its tokens are renewed keeps its customer', async ({
  page,
  operator: { standIn },
}) => {
  await signInAs('Amara', page);
  await seeTabs(page, 6);

  standIn.faults.set('identity', { delay: 700, when: 'grant_type=refresh_token', times: 2 });
  await page.reload();
  await expect.poll(() => standIn.faults.list()).toMatchObject({ identity: { times: 1 } });
  const profile = page.waitForResponse('**/graphql');
  await page.reload();
  expect((await profile).status()).toBe(200);
  await seeTabs(page, 6);
});

test('a sign-out holds, and its token is revoked, though the app is closed at once', async ({
  page,
  context,
  operator: { standIn },
}) => {
  const profile = page.waitForRequest('**/api/user/profile*');
  await signInAs('Amara', page);
  const accessToken = new URL((await profile).url()).searchParams.get('code') ?? '';
  await seeTabs(page, 6);

  standIn.faults.set('identity', { delay: 20_000 });
  await signOut(page);
  await expect(login(page)).toBeVisible({ timeout: 3000 });
  await page.close();
  expect(standIn.sessions.find(accessToken)).toBeDefined();

  standIn.faults.clear();
  const nextStart = await context.newPage();
  await nextStart.goto('/');
  await expect(login(nextStart)).toBeVisible();
  await expect.poll(() => standIn.sessions.find(accessToken)).toBeUndefined();
});

test('a provider that fails or hangs leaves the customer free to try again', async ({
  page,
  operator: { standIn },
}) => {
  const start = page.getByRole('button', { name: 'Continue' });
  standIn.faults.set('identity', { status: 503 });
  await page.goto('/');
  await start.click();
  await expect(page.getByText('Please try again.', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  standIn.faults.set('identity', { delay: 50_000 });
  await (await openSignInPage(page)).close();
  await start.click({ timeout: 10_000 });
});
