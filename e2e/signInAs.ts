import type { Page } from '@playwright/test';

/** Opens the provider's sign-in page, in a window of its own. */
export async function openSignInPage(page: Page): Promise<Page> {
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Continue' }).click();
  return opening;
}

export async function signInAs(name: string, page: Page) {
  await page.goto('/');
  const signInPage = await openSignInPage(page);
  await signInPage.getByRole('button', { name }).click();
}
