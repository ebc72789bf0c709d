import { expect, type Page } from '@playwright/test';

/** Opens the provider's sign-in page, which has its own window. */
export async function openSignInPage(page: Page): Promise<Page> {
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Continue' }).click();
  return opening;
}

type ConsentAnswer = 'Accept all' | 'Reject all';

/** Answers the consent message, unless this browser has already answered it. */
export async function answerConsent(page: Page, answer: ConsentAnswer = 'Accept all') {
  if (await page.evaluate(() => localStorage.getItem('consent-choice'))) return;
  await page.getByRole('button', { name: answer }).click();
}

export async function signInAs(name: string, page: Page, consent?: ConsentAnswer) {
  await page.goto('/');
  await answerConsent(page, consent);
  const signInPage = await openSignInPage(page);
  await signInPage.getByRole('button', { name }).click();
}

/** Signs in and waits for the tabs. If a tab's label is given, opens that tab. */
export async function enterAs(name: string, page: Page, tab?: string) {
  await signInAs(name, page);
  await expect(page.getByTestId('home-navbar-tab')).toBeVisible();
  await expect(page.getByTestId('loading-animation-screen')).toHaveCount(0);
  if (tab) await page.getByRole('tab', { name: tab }).click();
}

export async function signOut(page: Page) {
  await page.getByRole('link', { name: 'account' }).click();
  // Press Enter instead of clicking, because a click can miss while the screen slides in.
  await page.getByRole('button', { name: 'Sign out' }).press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
}
