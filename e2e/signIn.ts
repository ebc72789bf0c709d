import type { Page } from '@playwright/test';

/** Signs in as a sample customer, by their first name, from the app's login screen. */
export async function signIn(page: Page, name: string) {
  const signInPage = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Continue' }).click();
  await (await signInPage).getByRole('button', { name }).click();
  await page.getByTestId('loading-animation-screen').waitFor({ state: 'detached' });
}
