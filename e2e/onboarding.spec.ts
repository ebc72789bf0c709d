import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs, signInAs } from './signInAs';

/** Returns a function that reports whether an element has been in the page, however briefly. */
async function watchFor(testID: string, page: Page) {
  await page.addInitScript((id) => {
    new MutationObserver(() => {
      if (document.querySelector(`[data-testid="${id}"]`)) sessionStorage.setItem(id, 'seen');
    }).observe(document, { childList: true, subtree: true });
  }, testID);
  return () => page.evaluate((id) => sessionStorage.getItem(id) !== null, testID);
}

const tabs = 'home-navbar-tab';
const denial = 'access-denied-screen';
const site = (page: Page) => page.frameLocator('iframe');

test('Tom is denied access without ever seeing the tabs, and can log out', async ({ page }) => {
  const sawTabs = await watchFor(tabs, page);
  await signInAs('Tom Whitfield', page);
  await expect(page.getByTestId(denial)).toBeVisible();
  await page.reload();
  await expect(page.getByTestId(denial)).toBeVisible();
  await expectAccessible(page);
  expect(await sawTabs()).toBe(false);

  await page.getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByTestId('oauth2-login-screen')).toBeVisible();
});

test('Priya can verify her email address and reach the tabs, even if requests fail', async ({
  page,
  operator,
}) => {
  const sawTabs = await watchFor(tabs, page);
  // Delay the list of Priya's pending actions, so that her permissions load before it.
  operator.standIn.faults.set('gateway', { when: 'primeAuthorization', delay: 1000 });
  operator.standIn.faults.set('content', { status: 503, when: 'tempZeltOnboard' });
  await signInAs('Priya', page);
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
  operator.standIn.faults.clear();
  await page.getByRole('button', { name: 'Try again' }).click();

  await site(page).getByLabel('Your code').fill('123456');
  await page.keyboard.press('Escape');
  await expectAccessible(page);
  expect(await sawTabs()).toBe(false);

  operator.standIn.faults.set('gateway', { when: 'primeAuthorization', status: 503 });
  await site(page).getByRole('button', { name: 'Verify email address' }).click();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  operator.standIn.faults.clear();
  await expect(page.getByTestId(tabs)).toBeVisible();
});

test('Moira gets access through the legacy journey without ever being denied', async ({
  page,
  operator,
}) => {
  const sawDenial = await watchFor(denial, page);
  await signInAs('Moira', page);
  await expect(site(page).getByLabel('Email address')).toBeVisible();
  // Delay Moira's new permissions, so that the web page finishes before they have loaded.
  operator.standIn.faults.set('gateway', { when: 'UserProfile', delay: 2000 });
  await site(page).getByRole('button', { name: 'Save and continue' }).click();
  await expect(page.getByTestId(tabs)).toBeVisible({ timeout: 10_000 });
  expect(await sawDenial()).toBe(false);
});

test('customers with access reach the tabs even if their pending actions do not load', async ({
  page,
  operator,
}) => {
  operator.standIn.faults.set('gateway', { when: 'primeAuthorization', delay: 40_000 });
  await enterAs('Carys', page);
  operator.standIn.faults.set('gateway', { when: 'primeAuthorization', status: 503 });
  await page.reload();
  await expect(page.getByText('Your Lumira can do more')).toBeVisible();
});
