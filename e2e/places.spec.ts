import { expect, test } from './fixtures';
import { signIn } from './signIn';

for (const [name, tabs] of [
  ['Amara', ['Home', 'TV', 'Broadband', 'Mobile', 'Protect', 'VIP']],
  ['Niamh', ['Home', 'TV', 'Broadband', 'Mobile', 'VIP']],
] as const) {
  test(`${name} sees the ${tabs.length} tabs of her country`, async ({ page }) => {
    await page.goto('/');
    await signIn(page, name);
    await expect(page.getByRole('tab')).toHaveText(tabs);
  });
}

test('the browser leads through the places as through pages', async ({ page }) => {
  const tab = (name: string) => page.getByRole('tab', { name });
  const openTab = page.getByRole('tab', { selected: true });

  await page.goto('/app/tab/tv');
  await signIn(page, 'Amara');
  await expect(openTab).toHaveText('TV');

  await tab('Mobile').click();
  await tab('Protect').press('Space');
  await page.goBack();
  await expect(openTab).toHaveText('Mobile');
  await expect(page).toHaveURL('/app/tab/mobile');

  await page.getByRole('link', { name: 'account' }).click();
  await expect(page).toHaveTitle('My Profile · My Orvo');
  await page.reload();
  await expect(page.getByText('My Profile')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(openTab).toHaveText('Home');
});

test('without a profile the customer can try again', async ({ page, operator }) => {
  operator.standIn.faults.set('gateway', { status: 500, when: 'UserProfile' });
  await page.goto('/');
  await signIn(page, 'Amara');
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();

  operator.standIn.faults.clear();
  await retry.click();
  await expect(page.getByRole('tab')).toHaveCount(6);
});
