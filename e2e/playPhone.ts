import type { Page } from '@playwright/test';

/**
 * Has the browser play a phone, from the next time that the app is loaded. The phone has answered
 * the questions about notifications and network measurement long ago, unless it `isNew`.
 */
export async function playPhone(page: Page, phone: 'ios' | 'android', { isNew = false } = {}) {
  // The build settings stand in the first script, as a text within a text.
  await page.route('**/_expo/static/js/web/index-*.js', async (route) => {
    const response = await route.fetch();
    const script = await response.text();
    await route.fulfill({
      response,
      body: script.replace(/(PLAYED_PHONE\\":\\")\w*/g, `$1${phone}`),
    });
  });
  if (isNew) return;
  await page.addInitScript(() => {
    localStorage.push_notifications_skipped ??= 'true';
    localStorage.umlaut_config ??= '{"status":"ACTIVE"}';
  });
}
