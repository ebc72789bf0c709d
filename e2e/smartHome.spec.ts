import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs, signInAs } from './signInAs';

test('Amara can see her devices, open the Smart Home app after a question, and view her bill', async ({
  page,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).press('Enter');

  await enterAs('Amara', page, 'Smart Home');
  await expect(page.getByTestId('smart-home-products')).toContainText('Indoor cameraYou have 2');
  await expectAccessible(page);

  await press('Open the app');
  await expect(page.getByRole('dialog')).toContainText('would like to open "Smart Home"');
  const opening = page.context().waitForEvent('page');
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(
    (await opening).getByRole('heading', { name: 'Get the Smart Home app' }),
  ).toBeVisible();

  await press(/View your bill/);
  await expect(page.frameLocator('iframe').getByText('Smart Home Plus')).toBeVisible();
});

test('Jamie can buy his first device, and sees it after the next start', async ({ page }) => {
  const site = page.frameLocator('iframe');

  await signInAs('Jamie', page);
  await page.getByRole('button', { name: 'No thanks' }).click();
  await page.getByRole('tab', { name: 'Smart Home' }).click();
  await expect(page.getByRole('heading', { name: 'Your home, but smarter' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Explore devices' }).press('Enter');
  await site.getByRole('button', { name: 'Continue' }).click();
  await site.getByRole('button', { name: 'Place order' }).click();
  await expect(site.getByText('Thanks, your order is in')).toBeVisible();

  await page.goto('/');
  await page.getByRole('tab', { name: 'Smart Home' }).click();
  await expect(page.getByTestId('smart-home-products')).toContainText('Video doorbell');
});

test('Protect can replace the Smart Home tab, and its arrow returns to the previous web page', async ({
  page,
  operator,
}) => {
  const site = page.frameLocator('iframe');
  const arrow = page.getByTestId('back-arrow-button');
  operator.standIn.remoteConfig.set({ feature_flag_enable_smart_home_tab_bar: false });

  await enterAs('Gwen', page, 'Protect');
  await site.getByRole('link', { name: 'What’s covered' }).click();
  await expect(site.getByText('Home emergencies')).toBeVisible();
  await expectAccessible(page);
  await arrow.click();
  await expect(site.getByRole('heading', { name: 'Orvo Protect' })).toBeVisible();
  await expect(arrow).toHaveCount(0);
});

test('Gwen sees her policy instead of the offer after she has insured her home', async ({
  page,
}) => {
  const site = page.frameLocator('iframe');

  await enterAs('Gwen', page, 'Smart Home');
  await page.getByTestId('promo-card').press('Enter');
  await site.getByRole('link', { name: 'Get a quote' }).click();
  await site.getByRole('radio', { name: 'Contents only' }).check();
  await site.getByRole('button', { name: 'Start my cover' }).click();
  await expect(site.getByRole('definition').filter({ hasText: 'Contents only' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).press('Enter');
  await expect(page.getByText('Your home insurance')).toBeVisible();
  await expect(page.getByTestId('promo-card')).toHaveCount(0);
});
