import { expect, test } from './fixtures';
import { enterAs } from './signInAs';

test('a member claims a reward from Home, and goes on to the others', async ({ page }) => {
  await enterAs('Amara', page);
  await expect(page.getByTestId('vip-tile')).toContainText('You’re a Gold VIP');
  await expect(page.getByText('Your welcome gift')).toBeVisible();

  await page.getByRole('button', { name: 'Two cinema tickets, on us' }).click();
  const site = page.frameLocator('iframe');
  await site.getByRole('button', { name: 'Get my tickets' }).click();
  await expect(site.getByRole('status')).toContainText('Your code is on its way');
  await page.getByRole('button', { name: 'Close' }).click();

  await page.getByRole('button', { name: 'Browse all rewards' }).click();
  await expect(page.getByRole('tab', { name: 'VIP' })).toHaveAttribute('aria-selected', 'true');
});
