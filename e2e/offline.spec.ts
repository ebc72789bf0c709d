import { expect, test } from './fixtures';
import { signInAs } from './signInAs';

test('a place that cannot be fetched says so, and opens once the network is back', async ({
  page,
  context,
}) => {
  await signInAs('Amara', page);
  const account = page.getByRole('link', { name: 'account' });
  await account.waitFor();

  await context.setOffline(true);
  await account.click();
  await expect(page.getByTestId('offline-warning')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByRole('button', { name: 'Back to previous' })).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Sign out' })).toBeVisible();
});
