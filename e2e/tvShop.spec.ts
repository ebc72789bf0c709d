import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs } from './signInAs';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('Amara can add Cinema to the basket, change its contract and buy it', async ({ page }) => {
  await enterAs('Amara', page);
  await expect(page.getByTestId('homescreen-recommendation-tile')).toContainText('Outdoor camera');
  await page.getByRole('tab', { name: 'TV' }).click();
  await expect(page.getByTestId('tv-vendra-recommendation-tile')).toContainText('Netflix Premium');

  await page.getByTestId('catalogue-offers').scrollIntoViewIfNeeded();
  await page
    .getByTestId('your-packages')
    .getByRole('button', { name: 'Orvo Cinema' })
    .press('Enter');
  await page.getByRole('radio', { name: /12 month contract Was £13, now £9.50/ }).click();
  await button(page, 'Add to basket').dblclick();
  await page.getByRole('radio', { name: /In basket 12 month/ }).press('ArrowDown');
  await expect(
    page.getByRole('radio', { name: /24 month contract Was £13, now £8 / }),
  ).toBeChecked();
  await button(page, 'Update basket').click();
  await expect(page.getByRole('radio', { name: /In basket 24 month/ })).toBeChecked();
  await expectAccessible(page);

  await button(page, 'View Basket').click();
  const shop = page.frameLocator('iframe');
  await expect(shop.getByRole('article')).toHaveText([
    /Orvo Cinema£8.00 a month. 24 month contract/,
  ]);
  await shop.getByRole('button', { name: 'Confirm and pay' }).press('Enter');

  await expect(page.getByText('Package changes confirmed')).toBeInViewport();
  await expect(page.locator(':focus')).toContainText('Your Products');
  await expect(button(page, 'View Basket')).toHaveCount(0);
  await page.getByTestId('tv-clickable-portfolio').getByText('Orvo Cinema').click();
  await expect(page.getByTestId('product-option-MOV_COMP')).toContainText(
    /Yours\. .*24 month contract/,
  );
});

test('Amara can cancel Sports, and undo the cancellation of Kids', async ({ page }) => {
  await enterAs('Amara', page, 'TV');
  const products = page.getByTestId('tv-clickable-portfolio');
  const shop = page.frameLocator('iframe');
  for (const [product, change, outcome] of [
    ['Orvo Sports', 'Cancel Orvo Sports', /Orvo SportsEnds on/],
    ['Orvo Kids', 'Keep Orvo Kids', /Orvo KidsPart of your package/],
  ] as const) {
    await expect(products).not.toContainText(outcome);
    await page.getByRole('link', { name: 'Manage' }).press('Enter');
    await shop.getByRole('link', { name: product }).press('Enter');
    await shop.getByRole('button', { name: change }).press('Enter');
    await expect(page.getByText('Package changes confirmed')).toBeInViewport();
    await expect(products).toContainText(outcome);
  }
});

test('Carys can start a trial from a link, even if her access token expires', async ({
  page,
  operator,
}) => {
  await enterAs('Carys', page);
  await page.goto('/app/pdp/ZELT_UHD/Ultra%20HD');
  await page.getByRole('radio', { name: /Trial for 7 days/ }).click();
  operator.standIn.sessions.expireAccessTokens();
  await button(page, 'Add to basket').click();
  await button(page, 'View Basket').click();

  const shop = page.frameLocator('iframe');
  await expect(shop.getByRole('heading', { name: 'Start your free trial' })).toBeVisible();
  await expect(shop.getByRole('article')).toHaveCount(1);
  await expect(page.getByRole('tab', { name: 'TV' })).toHaveAttribute('aria-selected', 'true');
});

test('Carys returns from her basket to the first page of the shop that fills her TV tab', async ({
  page,
  operator,
}) => {
  operator.standIn.remoteConfig.set({ feature_flag_native_vendra_journey: false });
  await enterAs('Carys', page, 'TV');
  const shop = page.frameLocator('iframe');
  await shop.getByRole('link', { name: 'TV packs' }).click();
  await shop.getByRole('link', { name: 'Your basket' }).click();
  await shop.getByText('Continue shopping').click();
  await expect(shop.getByRole('heading', { name: 'Your Orvo TV' })).toBeVisible();
});

test('Sports is in the basket once, even if the connection breaks while Niamh adds it', async ({
  page,
  operator: { standIn },
}) => {
  await enterAs('Niamh', page);
  await page.goto('/app/pdp/SP_COMP_ALL_ROI/Sports');
  await expect(page.getByTestId('product-option-card')).toContainText(/No min term.*€22/);

  standIn.faults.set('gateway', { when: 'UpdateBasket', dropAnswer: true });
  await button(page, 'Add to basket').click();
  await expect(button(page, 'Remove from basket')).toBeVisible();
  standIn.faults.clear();

  await button(page, 'View Basket').click();
  await expect(page.frameLocator('iframe').getByRole('article')).toHaveText([
    /Orvo Sports€22.00 a month. No min term/,
  ]);
});

test('Sports is in the basket once, even if Niamh adds it in two windows at the same time', async ({
  page,
  context,
}) => {
  await enterAs('Niamh', page);
  const windows = [page, await context.newPage()];
  for (const window of windows) {
    const basket = window.waitForResponse(
      (response) => !!response.request().postData()?.includes('query FetchBasket'),
    );
    await window.goto('/app/pdp/SP_COMP_ALL_ROI/Sports');
    // A window that is still fetching the basket could offer to remove what the other one has added.
    await basket;
  }
  await Promise.all(windows.map((window) => button(window, 'Add to basket').click()));
  for (const window of windows) await expect(button(window, 'Remove from basket')).toBeVisible();

  await button(page, 'View Basket').click();
  await expect(page.frameLocator('iframe').getByRole('article')).toHaveCount(1);
});

test('a link opens the page of Amara’s Sports pack, with its channels and related products', async ({
  page,
}) => {
  await enterAs('Amara', page);
  await page.goto('/app/pdp/SP_COMP_ALL/Sports');
  await expect(page.getByTestId('product-option-SP_COMP_ALL')).toContainText(
    'Part of your package',
  );
  await expect(button(page, 'Matchday Extra')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'See Channels').click();
  await expect(page.getByRole('img', { name: 'Orvo Sports Football' })).toBeInViewport();
});
