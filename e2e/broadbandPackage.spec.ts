import type { Page } from '@playwright/test';
import { comeBackLater } from './comeBackLater';
import { expectAccessible } from './expectAccessible';
import { expect, moving, test } from './fixtures';
import { enterAs, signInAs } from './signInAs';

// Press Enter instead of clicking, because a click can miss while a card or modal slides in.
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).first().press('Enter');
const openTab = (page: Page) => page.getByRole('tab', { name: 'Broadband' }).click();

test('Amara can view her package, open her bill and return', async ({ page }) => {
  await enterAs('Amara', page, 'Broadband');
  await press(page, 'View your package');
  await expect(page.getByText('Days left: 60')).toBeVisible();
  await press(page, 'Your speeds');
  const bar = page.getByTestId('progress-bar-inner');
  const filled = /width: 8[89]%/;
  await expect(bar).toHaveAttribute('style', filled);
  await expect(page.getByText('Download: 450 - 525 Mb/s')).toBeVisible();
  await expect(page.getByTestId(/^hardware-product-/)).toHaveText([
    'Orvo Ample Hub',
    ...Array(3).fill('Ample pod'),
  ]);
  await expectAccessible(page);

  await page.getByTestId('talk-tab').click();
  await expect(page.getByText('Anytime UK Calls')).toBeVisible();
  await press(page, 'See my bill');
  await expect(page.frameLocator('iframe').getByText('Full Fibre 500')).toBeVisible();
  await press(page, 'Close content');

  await page.getByTestId('broadband-tab').click();
  expect(await bar.getAttribute('style')).toMatch(filled);
});

test('Jamie can register his interest, check his address, order and see his new package', async ({
  page,
}) => {
  const site = page.frameLocator('iframe');
  await signInAs('Jamie', page);
  await press(page, 'No thanks');
  await openTab(page);
  await expect(page.getByRole('img', { name: '£35 a month' })).toBeVisible();
  await expectAccessible(page);

  await press(page, /What is Full Fibre/);
  await press(page, 'Register my interest');
  await expect(page.getByTestId('registered')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Done');
  await expect(page.getByRole('button', { name: 'Check availability' })).toHaveCount(2);
  await expectAccessible(page);

  await page.goto('/app/tab/broadband');
  await press(page, /What is Full Fibre/);
  await press(page, 'Check availability');
  await site.getByRole('button', { name: 'Check my address' }).press('Enter');
  await site.getByRole('link', { name: 'Choose my speed' }).click();
  await site.getByRole('button', { name: 'Continue' }).click();
  await site.getByRole('button', { name: 'Place order' }).click();
  await expect(site.getByText('Thanks, your order is in')).toBeVisible();

  await press(page, 'Close content');
  const tile = page.getByTestId('broadband-package-playback-tile');
  await expect(tile.getByRole('img', { name: 'Full Fibre 900' })).toBeVisible();
  await expect(tile).not.toContainText(/contract/i);
  await press(page, 'View your package');
  await expect(page.getByText(/your term starts on the day it goes live/)).toBeVisible();
});

test('once Cian has bought broadband, the Broadband tab never shows the sales page again', async ({
  page,
}) => {
  const site = page.frameLocator('iframe');
  const tile = page.getByTestId('broadband-package-playback-tile');
  await enterAs('Cian', page, 'Broadband');
  await press(page, 'See broadband deals');
  await site.getByRole('button', { name: 'Continue' }).click();
  await site.getByRole('button', { name: 'Place order' }).click();
  await expect(site.getByText('Thanks, your order is in')).toBeVisible();

  await press(page, 'Close');
  await expect(tile).toBeVisible();
  await page.goBack();
  await expect(tile).toBeVisible();
  await expect(page.getByText('From €28')).toHaveCount(0);
});

test('Cian can read how to switch provider, and a remote setting hides that section', async ({
  page,
  operator,
}) => {
  const films: string[] = [];
  page.on(
    'request',
    (request) => request.url().includes('switchOverFilm') && films.push(request.url()),
  );
  // Films start by themselves only if the browser allows motion.
  await page.emulateMedia(moving);
  await page.clock.install();
  await enterAs('Cian', page, 'Broadband');
  await expect(page.getByText('From €28')).toBeVisible();
  await expectAccessible(page);
  expect(films).toEqual([]);

  await page.getByTestId('bb-switching').scrollIntoViewIfNeeded();
  await expect(page.locator('video')).toHaveJSProperty('paused', false);
  await press(page, 'Coming from a cable network?');
  await expect(page.getByText('Switching from cable')).toBeVisible();
  await press(page, 'Close content');
  await expect(page.getByTestId('virgin-media-info-modal')).toHaveCount(0);
  await expect(page.getByTestId('bb-switching')).toBeVisible();

  operator.standIn.remoteConfig.set({ broadband_prospect_features_roi: { legals: true } });
  await comeBackLater(page);
  await expect(page.getByTestId('bb-switching')).toHaveCount(0);
  await expect(page.getByText('Here’s the legal bit')).toBeVisible();
});

test('the broadband package opens even if the bill does not load', async ({ page, operator }) => {
  operator.standIn.faults.set('gateway', { when: 'UserBills', delay: 120_000 });
  await enterAs('Amara', page, 'Broadband');
  await expect(page.getByTestId('broadband-package-playback-tile')).toBeVisible({ timeout: 9000 });
  await press(page, 'View your package');
  await expect(page.getByText('Days left: 60')).toBeVisible();
  await expect(page.getByTestId('see-my-bill-cta')).toHaveCount(0);
});
