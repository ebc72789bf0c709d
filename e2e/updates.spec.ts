import type { Locator, Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs } from './signInAs';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const site = (page: Page) => page.frameLocator('iframe');
const updates = (page: Page) => page.getByTestId('customer-guidance-tile');
// Press Enter instead of clicking, because a click can miss while Home's sections slide in.
const press = (card: Locator) => card.press('Enter');

test('a dismissed update does not return', async ({ page }) => {
  const dismissFirst = async (answer: string) => {
    await press(button(page, 'Dismiss this update').first());
    await page.getByRole('dialog').getByRole('button', { name: answer }).click();
  };

  await enterAs('Amara', page);
  await expect(updates(page)).toHaveText([/New message/, /between 8am and 1pm/]);
  await dismissFirst('Cancel');
  await expect(updates(page)).toHaveCount(2);

  await dismissFirst('OK');
  await expect(updates(page)).toHaveText([/Your engineer is booked/]);
  await expect(page.getByTestId('deleted-tile')).toHaveCSS('display', 'none');

  await page.reload();
  await expect(updates(page)).toHaveText([/Your engineer is booked/]);
});

for (const [title, distance] of [
  ['updates that load late are in sight at the top of Home', 0],
  ['Home stays in place for a customer who has scrolled when updates load late above', 60],
] as const)
  test(title, async ({ page, operator }) => {
    operator.standIn.faults.set('gateway', { when: 'CustomerGuidanceAndActions', status: 500 });
    await enterAs('Amara', page);
    const hero = page.getByTestId('home-hero-carousel');
    await hero.hover();
    await page.mouse.wheel(0, distance);
    await expect(page.getByTestId('screen-with-header-scrollview')).toHaveJSProperty(
      'scrollTop',
      distance,
    );
    const place = await hero.boundingBox();

    operator.standIn.faults.clear();
    await expect(updates(page)).toHaveCount(2, { timeout: 60_000 });
    if (distance) expect(await hero.boundingBox()).toEqual(place);
    else await expect(updates(page).first()).toBeInViewport({ ratio: 1 });
  });

test('the update about a message disappears once the message has been read', async ({ page }) => {
  await enterAs('Amara', page);
  await press(button(page, /New message/));
  await site(page).getByRole('link', { name: 'Your TV offer ends soon' }).click();
  await expect(site(page).getByText('Hello Amara,')).toBeVisible();
  await button(page, /close/i).click();
  await expect(updates(page)).toHaveText([/Your engineer is booked/]);
});

test('a customer can pay a missed bill, and read an explanation of their first bill', async ({
  page,
}) => {
  await enterAs('Carys', page);
  await press(button(page, /You’ve missed a payment/));
  await site(page)
    .getByRole('button', { name: /^Pay £/ })
    .click();
  await expect(site(page).getByText('You’re all paid up')).toBeVisible();
  await button(page, /close/i).click();
  await expect(updates(page)).toHaveCount(2);
  await expect(button(page, /You’ve missed a payment/)).toHaveCount(0);

  await press(button(page, /Your first Lumira bill/));
  await expect(page.getByRole('listitem')).toHaveText([/^1\.Your TV/, /^2\.Your channels/]);
  await expectAccessible(page);
  await button(page, 'See my bill').click();
  await expect(site(page).getByText('Total this month')).toBeVisible();
  await button(page, /back/i).click();
  await button(page, 'Got it').click();
  await expect(button(page, /Your first Lumira bill/)).toBeVisible();
});

test('signing an agreement returns to Home, which refreshes once', async ({ page }) => {
  await enterAs('Euan', page);
  const card = button(page, /^Important: .*Sign your credit agreement/);
  await card.scrollIntoViewIfNeeded();
  await expectAccessible(page);
  await press(card);
  await site(page).getByRole('button', { name: 'Sign agreement' }).click();
  await expect(site(page).getByText('Thanks, that’s signed')).toBeVisible();

  let refreshes = 0;
  page.on('request', (request) => {
    if (request.postData()?.includes('query CustomerGuidanceAndActions')) refreshes += 1;
  });
  await site(page).getByRole('link', { name: 'Done' }).click();

  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(page.getByTestId('customer-actions')).toHaveCount(0);
  await expect(updates(page).first()).toBeVisible();
  expect(refreshes).toBe(1);
});

test('a customer with a new TV can open its sheet and the checklist', async ({ page }) => {
  await enterAs('Euan', page);
  await press(page.getByTestId('customer-product-grid-orvo-lumira'));
  await expect(page.getByRole('heading', { name: 'Your Orvo Lumira' })).toBeVisible();
  await expectAccessible(page);

  await page.getByTestId('track-your-order-tile').click();
  await expect(site(page).getByText('Your TV is packed')).toBeVisible();
  await button(page, /back/i).click();
  await button(page, 'Not now').click();

  await press(button(page, /Get ready to watch/));
  await expect(page.getByRole('heading', { name: 'Three steps to telly' })).toBeVisible();
});
