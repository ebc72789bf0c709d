import type { Page } from '@playwright/test';
import { enterAs } from './signInAs';

/** Signs in, and opens the menu of the advanced Wi-Fi settings. */
export async function openAdvancedWifi(name: string, page: Page) {
  await enterAs(name, page, 'Broadband');
  await page.getByRole('button', { name: /^WiFi\ssettings/ }).click();
  await page.getByRole('button', { name: 'Advanced settings' }).click();
}
