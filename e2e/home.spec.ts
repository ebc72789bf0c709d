import type { Locator, Page } from '@playwright/test';
import { comeBackLater } from './comeBackLater';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs, signInAs } from './signInAs';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const site = (page: Page) => page.frameLocator('iframe');
const billTile = (page: Page) => button(page, 'Bills and payments');
const findBottom = (element: Locator) =>
  element.evaluate((node) => node.getBoundingClientRect().bottom);

test('Home greets the customer, and opens their bill and the status of their services', async ({
  page,
}) => {
  await enterAs('Amara', page);
  await expect(page.getByText('Hello Amara')).toBeVisible();
  // Below the header, the assistant's button would cover texts.
  const assistant = await findBottom(button(page, 'Ask the Orvo Assistant'));
  expect(assistant).toBeLessThanOrEqual(await findBottom(page.getByTestId('screen-header')));

  await billTile(page).focus();
  await page.keyboard.press('Enter');
  await expect(site(page).getByText('Total this month')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(billTile(page)).toBeFocused();

  await button(page, 'All running well').click();
  await expect(site(page).getByText('All looking good')).toBeVisible();
});

test('a customer can track their order on a small phone', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await enterAs('Niamh', page);
  await button(page, /Your orders and visits/).scrollIntoViewIfNeeded();
  await expectAccessible(page);

  await button(page, /Your orders and visits/).click();
  await expect(site(page).getByText('Voice remote')).toBeVisible();
});

test('without products, the tiles on Home open account linking', async ({ page }) => {
  await signInAs('Sana', page);
  await button(page, 'No thanks').click();
  await billTile(page).click();
  await expect(button(page, 'No thanks')).toBeVisible();
});

test('a new service alert appears when the customer returns to Home', async ({
  page,
  operator,
}) => {
  await page.clock.install();
  await enterAs('Amara', page);
  await expect(billTile(page)).toBeAttached();

  const alert = { heading: 'No TV in Wales', description: 'We’re on it.', url: '/servicechecker' };
  operator.standIn.remoteConfig.set({ home_screen_alert: JSON.stringify(alert) });
  const fetched = page.waitForResponse(/remote-config/);
  await comeBackLater(page);
  await fetched;
  await page.getByRole('tab', { name: 'Mobile' }).click();
  await page.getByRole('tab', { name: /^Home/ }).click();

  const card = button(page, 'Important: No TV in Wales');
  await expect(card).toBeVisible();
  await expectAccessible(page);
  await card.click();
  await expect(site(page).getByText('All looking good')).toBeVisible();
});

test('offline, Home shows cached content', async ({ page, context }) => {
  await enterAs('Amara', page);
  const stored = () => page.evaluate(() => localStorage.getItem('KOVA_OFFLINE_CACHE'));
  await expect.poll(stored).toContain('Two cinema tickets');
  await expect.poll(stored).toContain('zuviz3.homepage.hero.defaultUk');

  await context.route('**/stand-in/**', (route) => route.abort());
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  await page.goto('/app/tab/mobile');
  await page.getByRole('tab', { name: /^Home/ }).click();

  await expect(page.getByText('Hello Amara')).toBeVisible();
  await expect(page.getByText('Match day')).toBeVisible();
  await expect(billTile(page)).toBeVisible();
  // The engineer's visit is listed among the updates, so Home does not show a separate tile for it.
  await expect(page.getByText('Your engineer is booked')).toBeAttached();
  await expect(page.getByTestId('order-tracking-tile')).toHaveCount(0);
});

test('without cached content, Home says that it is offline and loads once the network is back', async ({
  page,
  context,
}) => {
  await enterAs('Amara', page);
  await page.addInitScript(() => localStorage.removeItem('KOVA_OFFLINE_CACHE'));
  await context.route('**/page_variant**', (route) => route.abort());
  await page.goto('/app/tab/mobile');
  const homeTab = page.getByRole('tab', { name: /^Home/ });
  await homeTab.waitFor();

  await context.setOffline(true);
  await homeTab.click();
  await expect(
    page.getByTestId('home-screen-with-hero-image').getByTestId('offline-warning'),
  ).toBeVisible();

  await context.unrouteAll();
  await context.setOffline(false);
  await expect(page.getByText('Hello Amara')).toBeVisible();
});
