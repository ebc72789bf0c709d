import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs } from './signInAs';

test('a customer can switch off one of the trial features that they are offered', async ({
  page,
}) => {
  await enterAs('Rhys', page);
  await page.goto('/app/labs/features');
  await page.getByRole('button', { name: 'New TV shop, Press to disable' }).click();
  await expect(page.getByText('WiFi priority')).toHaveCount(0);
  await expectAccessible(page);

  await page.reload();
  await expect(page.getByRole('button', { name: 'New TV shop, Press to enable' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'SIM settings, Press to disable' })).toBeVisible();
});
