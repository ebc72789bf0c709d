import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs } from './signInAs';
import { simulatePhone } from './simulatePhone';

// Press Enter instead of clicking, because a click can miss while a screen slides in.
const follow = (page: Page, name: string) => page.getByRole('link', { name }).press('Enter');
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).press('Enter');
const goBack = (page: Page) => press(page, 'Back to previous');
const site = (page: Page) => page.locator('iframe').last().contentFrame();
const pageTitle = (page: Page) => site(page).getByRole('heading', { level: 1 });

test('Amara can see her account numbers, and read her messages and the terms', async ({ page }) => {
  await enterAs('Amara', page, 'TV');
  await follow(page, 'account');
  await expect(page.getByText(/account number:\s+\d+$/)).toHaveCount(3);
  await expectAccessible(page);

  await follow(page, 'My Messages');
  await site(page).getByRole('link', { name: 'Welcome to My Orvo' }).click();
  await expect(pageTitle(page)).toHaveText('Welcome to My Orvo');
  await goBack(page);
  await expect(pageTitle(page)).toHaveText('Your messages');
  await goBack(page);

  await follow(page, 'Legal Information');
  await follow(page, 'Terms & Conditions');
  await expect(page.getByText('These terms are between you and Orvo UK Limited')).toBeVisible();
  await expectAccessible(page);
  await follow(page, 'Complaints Code of Practice');
  await expect(pageTitle(page)).toHaveText('How we handle complaints');
});

test('a new email address and help request appear after Amara enters them on the site', async ({
  page,
}) => {
  await enterAs('Amara', page);
  await follow(page, 'account');
  await follow(page, 'My Details');
  await site(page).getByLabel('Email').fill('amara@surgery.example');
  await site(page).getByRole('button', { name: 'Save changes' }).click();
  await expect(site(page).getByRole('status')).toContainText('saved');
  await goBack(page);
  await expect(page.getByText('amara@surgery.example')).toBeVisible();

  await follow(page, 'My Help Requests');
  await site(page).getByRole('link', { name: 'Ask for help' }).click();
  await site(page).getByLabel('What’s it about?').fill('No subtitles');
  await site(page).getByLabel('What happened?').fill('They vanished on Tuesday.');
  await site(page).getByRole('button', { name: 'Send my request' }).click();
  await site(page).getByRole('link', { name: 'See all your requests' }).click();
  await expect(site(page).getByRole('link', { name: /No subtitles.*You wrote/ })).toBeVisible();
});

test('Back leads from a push message to the list of messages, the account and the tabs', async ({
  page,
  operator: { standIn },
}) => {
  await simulatePhone(page, 'android');
  await enterAs('Amara', page);
  await expect.poll(standIn.push.list).toMatchObject([{ contact: 'contact-amara' }]);
  standIn.push.send('amara', { messageId: 'welcome' });
  await expect(pageTitle(page)).toHaveText('Welcome to My Orvo');
  await goBack(page);
  await expect(pageTitle(page)).toHaveText('Your messages');
  await goBack(page);

  await follow(page, 'Privacy Options');
  await follow(page, 'Network data collection');
  await expect(page.getByTestId('umlaut-toggle-sdk')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('umlaut-toggle-sdk')).toHaveCount(0);
  await goBack(page);
  await press(page, 'Close');
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Home');
});

test('product settings list the current hub first, and open its settings and details', async ({
  page,
}) => {
  await enterAs('Carys', page, 'Broadband');
  await press(page, /Product\ssettings/i);
  await expect(page.getByTestId('section-title')).toHaveText([
    'Broadband & Talk Settings',
    'TV Settings',
  ]);
  await expectAccessible(page);

  await press(page, 'Filter websites');
  await site(page).getByRole('radio', { name: 'Young children' }).check();
  await site(page).getByRole('button', { name: 'Save' }).click();
  await expect(site(page).getByRole('status')).toContainText('Saved');
  await press(page, 'Close');

  await press(page, 'Your Velocor+ Hub');
  await expect(page.getByTestId('hub-detail-screen')).toBeVisible();
});

test('Owen can read an explanation of his first bill', async ({ page }) => {
  await enterAs('Owen', page, 'Broadband');
  await press(page, /first bill/i);
  await expect(page.getByText(/on the day your broadband goes live/)).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Got it');
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Broadband');
});

test.describe('a developer', () => {
  test('can make the stub gateway respond as another customer', async ({ page }) => {
    await enterAs('Amara', page);
    await follow(page, 'account');
    await follow(page, 'Environment switcher');
    await press(page, 'jamie');
    await expectAccessible(page);
    await press(page, /^Stubbed Vantor/);

    await follow(page, 'Debug OAuth2');
    await press(page, 'Invalidate queries');
    await goBack(page);
    await expect(page.getByRole('button', { name: 'Not Jamie? Sign out' })).toBeVisible();
  });

  test('stays signed in with an expired access token, but not without a refresh token', async ({
    page,
  }) => {
    const accessToken = page.getByTestId('list-item-Access token');
    await enterAs('Amara', page);
    await follow(page, 'account');
    await follow(page, 'Debug OAuth2');
    await press(page, 'Expire access token');
    await expect(accessToken).toContainText('stale');
    await press(page, 'Invalidate queries');
    await expect(accessToken).not.toContainText('stale');
    await expectAccessible(page);

    await press(page, 'Clear refresh token');
    await press(page, /^Refresh$/);
    await expect(page.getByTestId('oauth-login')).toBeVisible();
  });
});
