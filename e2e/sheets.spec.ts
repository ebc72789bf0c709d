import type { Page } from '@playwright/test';
import { expect, moving, test } from './fixtures';

test.use({ folder: 'dist/gallery', ...moving });

const menu = (page: Page) => page.getByRole('dialog', { name: 'Alex’s phone', exact: true });
const trigger = (page: Page) => page.getByRole('button', { name: 'Open the menu' });

test.beforeEach(async ({ page }) => {
  await page.goto('/?group=sheets&story=DynamicHeight');
  await trigger(page).click();
  await expect(menu(page)).toBeInViewport();
});

/**
 * Drags the sheet down by this distance. Pauses before releasing the mouse button, because the
 * sheet would otherwise keep moving.
 */
async function drag(page: Page, distance: number) {
  const header = menu(page).getByTestId('dynamic-height-modal-header');
  // `hover` waits until the sheet has stopped moving.
  await header.hover();
  const { x, y, width } = (await header.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  await page.mouse.move(x + width / 2, y + 10);
  await page.mouse.down();
  await page.mouse.move(x + width / 2, y + 10 + distance, { steps: 20 });
  await page.waitForTimeout(200);
  await page.mouse.up();
}

test('a sheet can open another, return to the first and be dragged closed', async ({ page }) => {
  await page.getByRole('button', { name: 'Change settings' }).click();
  const settings = page.getByRole('dialog', { name: 'Settings' });
  await expect(settings).toBeFocused();

  await settings.getByRole('button', { name: 'Back to previous' }).dblclick();
  await expect(settings).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Change settings' })).toBeFocused();

  await drag(page, 60);
  await expect(menu(page)).toBeVisible();
  await drag(page, 300);
  await expect(menu(page)).toHaveCount(0);
  await expect(trigger(page)).toBeFocused();
});

test('Back returns through the web pages that were opened in a sheet', async ({ page }) => {
  await page.getByRole('button', { name: 'Get help' }).click();
  const help = page.getByRole('dialog', { name: 'Help' });
  const web = help.frameLocator('iframe');
  await web.getByRole('link', { name: 'Service status' }).click();
  await expect(web.getByRole('heading', { name: 'Service status' })).toBeVisible();

  await help.getByRole('button', { name: 'Back to previous' }).click();
  await expect(web.getByRole('heading', { name: 'How can we help?' })).toBeVisible();
  await help.getByRole('button', { name: 'Back to previous' }).click();
  await expect(help).toHaveCount(0);

  await page.keyboard.press('Escape');
  await expect(menu(page)).toHaveCount(0);
});

test('Escape closes a sheet even after a click beside its buttons', async ({ page }) => {
  await page.goto('/?group=sheets&story=Overlay');
  const share = page.getByRole('button', { name: 'Share your WiFi' });
  await share.click();
  await page.getByText('Point the camera').click();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(share).toBeFocused();
});
