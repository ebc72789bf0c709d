import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { recorded } from './recorded';
import { enterAs, openSignInPage, signInAs, signOut } from './signInAs';

const button = (page: Page, name: string) => page.getByRole('button', { name });
const analyticsSwitch = (page: Page) => page.getByRole('switch', { name: 'Improving the app' });

/** Returns everything that analytics has recorded about the customer, as one string. */
async function hits(page: Page) {
  const kinds = ['state', 'action', 'experienceEvent'];
  const notes = await recorded(page, 'analytics');
  return notes
    .filter(({ what }) => kinds.includes(what))
    .map(({ details }) => JSON.stringify(details))
    .join('\n');
}

async function signInHere(name: string, page: Page) {
  await button(await openSignInPage(page), name).click();
  await page.getByTestId('tv-navbar-tab').click();
}

async function openPrivacyManager(page: Page) {
  await page.getByTestId('home-navbar-tab').click();
  await page.getByRole('link', { name: 'account' }).click();
  await page.getByRole('link', { name: 'Privacy Options' }).click();
}

test('analytics stops when a customer withdraws consent, and stays off after a new sign-in', async ({
  page,
}) => {
  await enterAs('Amara', page, 'TV');
  const agreed = await hits(page);
  expect(agreed).toMatch(/"name":"state".*"screenName":"login/);
  expect(agreed).toContain('"eventType":"login"');
  expect(agreed).toMatch(/"name":"press".*"customerId":"tracking-amara".*"element":"my-orvo-tv"/);

  await openPrivacyManager(page);
  await analyticsSwitch(page).uncheck();
  await button(page, 'Save my choices').click();
  await expect
    .poll(() => recorded(page, 'analytics', 'privacyStatus').then((notes) => notes.at(-1)?.details))
    .toBe('opt-out');
  const atWithdrawal = await hits(page);
  await page.keyboard.press('Escape');
  await page.getByTestId('tv-navbar-tab').click();
  expect(await hits(page)).toBe(atWithdrawal);

  await page.goto('/');
  await signOut(page);
  await signInHere('Amara', page);
  await openPrivacyManager(page);
  await expect(analyticsSwitch(page)).not.toBeChecked();
  await expect(page.getByRole('switch', { checked: true })).toHaveCount(4);
  expect(await hits(page)).toBe('');
});

test('the report of a Home screen with cached responses includes all customer details', async ({
  page,
}) => {
  const homeView = /"eventType":"page.view".*"title":"home:main".*"vipStatus":"Gold"/;
  await enterAs('Amara', page);
  await expect.poll(() => hits(page)).toMatch(homeView);
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(localStorage)))
    .toContain('Personalisation');

  await page.reload();
  await expect(page.getByTestId('home-navbar-tab')).toBeVisible();
  await expect.poll(() => hits(page)).toMatch(homeView);
});

test('the consent message can stay open, and can be answered by keyboard', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('region', { name: 'Your data, your choice' })).toBeVisible();
  await expectAccessible(page);
  await signInHere('Amara', page);
  expect(await hits(page)).toBe('');

  const options = button(page, 'Choose what to share');
  await options.press('Enter');
  await expect(analyticsSwitch(page)).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(options).toBeFocused();

  await options.press('Enter');
  await analyticsSwitch(page).press('Space');
  await button(page, 'Save my choices').press('Enter');
  await expect(options).toHaveCount(0);
  await page.getByTestId('home-navbar-tab').click();
  expect(await hits(page)).toContain('"element":"home"');
});

test('analytics does not confuse the next customer with the previous one', async ({ page }) => {
  await enterAs('Amara', page);
  await signOut(page);
  await signInHere('Niamh', page);

  const [, afterwards] = (await hits(page)).split(/"eventType":"logout".*/);
  expect(afterwards).toContain('tracking-niamh');
  expect(afterwards).not.toContain('amara');
});

test('analytics records an error page', async ({ page, operator }) => {
  operator.standIn.faults.set('gateway', { status: 500, when: 'query UserProfile' });
  await signInAs('Amara', page);

  await expect.poll(() => hits(page)).toContain('"eventType":"error"');
  expect(await hits(page)).toMatch(/"name":"state".*"hubName":"error"/);
});
