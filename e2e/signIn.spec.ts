import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { openSignInPage, signInAs, signOut } from './signInAs';

/** Waits until the app is open and has finished loading. */
async function seeTabs(page: Page, count: number) {
  await expect(page.getByRole('tab')).toHaveCount(count);
  await expect(page.getByTestId('loading-animation-screen')).toHaveCount(0);
}
const login = (page: Page) => page.getByTestId('oauth2-login-screen');

test('a customer stays signed in after a reload, and signing out removes all data', async ({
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
  // The tokens that browser tabs share.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('secret:renewal'))).toBeNull();
  // The service worker must also delete the responses that it keeps for a reload.
  await expect.poll(() => context.serviceWorkers()[0]?.evaluate('answers.size')).toBe(0);
});

test('a customer who has closed the sign-in page can open it again', async ({ page }) => {
  await page.goto('/');
  const first = await openSignInPage(page);
  await first.getByRole('button', { name: 'Cancel' }).click();
  const second = await openSignInPage(page);
  await expect(page.getByText("We couldn't log you in")).toHaveCount(0);
  await second.getByRole('button', { name: 'Niamh' }).click();
  await seeTabs(page, 5);
});

test('two browser tabs share a session, although each refresh token works only once', async ({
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

  await other.getByRole('tab', { name: 'TV' }).click();
  await signOut(page);
  await expect(login(other)).toBeVisible();
  await expect(other).toHaveURL('/');
});

test('a customer stays signed in if the page is reloaded during a token refresh', async ({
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

test('a customer whose session has ended can look around, and is asked to sign in when they need it', async ({
  page,
  operator: { standIn },
}) => {
  const answer = (name: string) => page.getByRole('dialog').getByRole('button', { name });
  await signInAs('Amara', page);
  await seeTabs(page, 6);
  await page.getByRole('tab', { name: 'Broadband' }).click();
  const openSettings = page.getByRole('button', { name: /WiFi\s*settings/ });
  await expect(openSettings).toBeVisible();

  const body = { error: 'invalid_grant' };
  standIn.faults.set('identity', { status: 400, body, when: 'grant_type=refresh_token' });
  standIn.sessions.expireAccessTokens();
  await page.reload();
  await answer('Not now').click();
  await openSettings.click();
  await answer('Sign in').click();
  await expect(login(page)).toBeVisible();
});

test('signing out is final and revokes the token, even if the app is closed at once', async ({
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

test('a customer can try again if the identity provider fails or does not respond', async ({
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
