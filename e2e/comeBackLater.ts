import type { Page } from '@playwright/test';

/** Leaves the app for so long that it fetches its remote settings again. Needs `page.clock`. */
export async function comeBackLater(page: Page) {
  const show = (value: string) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  };
  await page.evaluate(show, 'hidden');
  await page.clock.fastForward(31_000);
  await page.evaluate(show, 'visible');
}
