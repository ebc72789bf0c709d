import { expect, test } from './fixtures';

test('the app starts', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('/stand-in/gateway')).toBeVisible();
});
