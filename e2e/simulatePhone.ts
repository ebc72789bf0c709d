import type { Page } from '@playwright/test';

/**
 * Makes the app behave as on a phone, from the next time that the page loads. By default, the
 * customer has already answered the questions about notifications and network measurement. With
 * `isNew`, the app asks them.
 */
export async function simulatePhone(page: Page, phone: 'ios' | 'android', { isNew = false } = {}) {
  // The first script contains the build settings, as a JSON string within a string.
  await page.route('**/_expo/static/js/web/index-*.js', async (route) => {
    const response = await route.fetch();
    const script = await response.text();
    await route.fulfill({
      response,
      body: script.replace(/(SIMULATED_PHONE\\":\\")\w*/g, `$1${phone}`),
    });
  });
  if (isNew) return;
  await page.addInitScript(() => {
    localStorage.push_notifications_skipped ??= 'true';
    localStorage.umlaut_config ??= '{"status":"ACTIVE"}';
  });
}
