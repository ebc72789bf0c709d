import type { Page } from '@playwright/test';
import { inDays } from '../stand-in/personas/dates';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs } from './signInAs';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const site = (page: Page) => page.frameLocator('iframe:visible').last();

test('the TV tab opens together with its checklist', async ({ page, operator }) => {
  operator.standIn.faults.set('personalisation', { delay: 2000 });
  await enterAs('Carys', page, 'TV');
  await page.getByTestId('tv-clickable-portfolio').waitFor();
  expect(await page.getByText('Finish setting up your TV').count()).toBe(1);
});

test('Owen can look at a show and a pack, and buy a TV', async ({ page }) => {
  await enterAs('Owen', page, 'TV');
  await button(page, /Reef Diaries/).waitFor();
  await expectAccessible(page);

  await button(page, /Reef Diaries/).click();
  await expect(page.getByRole('img', { name: 'Watch on Orvo Wild' })).toBeVisible();
  await button(page, 'Back to previous').click();

  await button(page, /Orvo Kids/).click();
  await expect(page.getByRole('tab', { name: /Orvo Kids/ })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await button(page, 'Choose how to watch').click();
  await button(page, 'Buy now').waitFor();
  await expectAccessible(page);

  await button(page, 'Learn more').click();
  await expect(site(page).getByRole('heading', { name: 'Meet Orvo Lumira' })).toBeVisible();
  await button(page, 'Close').click();

  await button(page, 'Buy now').click();
  await site(page).getByRole('button', { name: 'Continue' }).click();
  await site(page).getByRole('button', { name: 'Place order' }).click();
  await site(page).getByText('Thanks, your order is in').waitFor();
  await button(page, 'Close').click();

  await expect(page.getByText(/Your order is with us/)).toBeInViewport();
  await expect(site(page).getByRole('heading', { name: 'Your Orvo TV' })).toBeVisible();
});

test('the app recognises Owen’s order even if the confirmation page never loads', async ({
  page,
  operator,
}) => {
  await enterAs('Owen', page, 'TV');
  await button(page, /Orvo Kids/).click();
  await button(page, 'Choose how to watch').click();
  await button(page, 'Buy now').click();
  await site(page).getByRole('button', { name: 'Continue' }).click();
  operator.standIn.faults.set('web', { when: '/confirmation', drop: true });
  await site(page).getByRole('button', { name: 'Place order' }).click();
  await button(page, 'Try again').waitFor();
  operator.standIn.faults.clear();
  await button(page, 'Close').click();
  await expect(page.getByText(/Your order is with us/)).toBeInViewport();
  await expect(site(page).getByRole('heading', { name: 'Your Orvo TV' })).toBeVisible();
});

test('the TV tab updates after Owen has bought a TV on the site’s own sales page', async ({
  page,
  operator,
}) => {
  operator.standIn.remoteConfig.set({ feature_flag_tv_prospect_native: false });
  await enterAs('Owen', page, 'TV');
  await site(page).getByRole('button', { name: 'Place order' }).click();
  await expect(site(page).getByRole('heading', { name: 'Your Orvo TV' })).toBeVisible();
  await expect(site(page).getByText('Lumira 43″')).toBeVisible();
});

test('offers load when Amara scrolls to them, and Back refetches them without moving the page', async ({
  page,
}) => {
  let asked = 0;
  page.on('request', (request) => {
    if (request.postData()?.includes('query vendraCatalogue')) asked++;
  });
  await enterAs('Amara', page, 'TV');
  await button(page, 'Lose the adverts').waitFor();
  expect(asked).toBe(0);

  await page.getByTestId('catalogue-offers').scrollIntoViewIfNeeded();
  await page.getByRole('radio', { name: 'App Subscriptions' }).click();
  const offers = page.getByTestId('your-packages').getByTestId('offer-tile');
  await expect(offers).toHaveText(['discovery+', 'Hayu']);
  await expectAccessible(page);
  expect(asked).toBe(1);
  // Check this before the visit to the site, which makes all data stale. The TV tab counts as hidden
  // once the browser has finished rendering Home.
  await page.getByRole('tab', { name: /^Home/ }).click();
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
  await page.getByRole('tab', { name: /^TV/ }).click();
  await expect.poll(() => asked).toBe(2);

  await offers.first().focus();
  const scrollView = page
    .getByTestId('tv-screen-vendra-native')
    .getByTestId('screen-with-header-scrollview');
  const findSpot = () => scrollView.evaluate(({ scrollTop }) => scrollTop);
  const spot = await findSpot();
  await page.keyboard.press('Enter');
  await expect(site(page).getByRole('heading', { name: 'Hayu' })).toBeVisible();
  await expect(page.getByRole('tab', { name: /^Home/ })).toBeVisible();

  await page.goBack();
  await expect(offers).toHaveText(['discovery+', 'Hayu']);
  expect(await findSpot()).toBe(spot);
  await expect.poll(() => asked).toBe(3);
});

test('the card for setting up a TV counts completed tasks, and does not return once it is dismissed', async ({
  page,
}) => {
  await enterAs('Carys', page, 'TV');
  await expect(page.getByText('0 of 3 steps done')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Continue set-up').click();
  await button(page, /Link your apps/).click();
  await button(page, 'Done').click();
  await button(page, 'Back to my list').click();
  await button(page, 'I’ll finish later').click();
  await expect(page.getByText('1 of 3 steps done')).toBeVisible();

  await page
    .getByTestId('progress-card')
    .getByRole('button', { name: /Dismiss/ })
    .click();
  await page.getByRole('dialog').getByRole('button').last().click();
  await expect(page.getByTestId('progress-card')).toHaveCount(0);
  // The store is saved with a short delay.
  await page.waitForFunction(() => localStorage.getItem('ui')?.includes('tasklist.entrypoint'));
  await page.reload();
  await expect(page.getByText('Your Products', { exact: true }).last()).toBeVisible();
  await expect(page.getByTestId('progress-card')).toHaveCount(0);
});

test('Carys can read an answer in the guide to her TV, and return to the guide', async ({
  page,
}) => {
  await enterAs('Carys', page);
  await button(page, 'Orvo Lumira').press('Enter');
  await button(page, 'Get to know your TV').press('Enter');
  await page.getByRole('link', { name: 'Where are my recordings?' }).press('Enter');
  await expect(site(page).getByRole('heading', { name: 'Playlists' })).toBeVisible();
  await button(page, 'Back').press('Enter');
  await expect(page.getByText('Your questions')).toBeVisible();
  await expectAccessible(page);
});

test('Gwen can read about a package that she has', async ({ page }) => {
  await enterAs('Gwen', page, 'TV');
  await button(page, 'Orvo Kids').waitFor();
  await expectAccessible(page);
  await button(page, 'Orvo Kids').click();
  await expect(page.getByText('Stories for bedtime')).toBeVisible();
});

test('the TV tab shows products while a service is slow, and adds its section later', async ({
  page,
}) => {
  let respond = () => {};
  const released = new Promise<void>((resolve) => {
    respond = resolve;
  });
  await page.route('**/graphql*', async (route) => {
    if (route.request().postData()?.includes('query Personalisations')) await released;
    await route.continue();
  });
  await enterAs('Rhys', page, 'TV');
  await expect(page.getByText('Your main puck')).toBeVisible({ timeout: 8000 });
  respond();
  await expect(page.getByText('Derby day, live')).toBeVisible();
});

test.describe('in New York', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('a product ends on the same day as at home', async ({ page }) => {
    await enterAs('Amara', page, 'TV');
    const [year, month, day] = inDays(12).split(/[-T]/);
    await expect(page.getByText(`Ends on ${day}/${month}/${year}`)).toBeVisible();
  });
});
