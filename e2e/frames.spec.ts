import { expect, test } from './fixtures';

test.use({ folder: 'dist/gallery' });

test('a screen that cannot load says that the device is offline', async ({ page, context }) => {
  await page.goto('/?group=frames&story=LoadingScreen');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText('You are offline')).toBeVisible();
  await expect(page.getByTestId('screen-header')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByRole('progressbar')).toBeVisible();
});

test('a modal asks for confirmation before it closes', async ({ page }) => {
  await page.goto('/?group=frames&story=Modal');
  const first = page.getByRole('button', { name: 'Go on' });
  const back = page.getByRole('button', { name: 'Back to previous' });
  await first.click();

  await back.click();
  await page.getByRole('button', { name: 'Stay' }).click();
  await expect(first).toBeHidden();

  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Leave' }).click();
  await expect(first).toBeVisible();
});
