import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, laptop, test } from './fixtures';
import { enterAs } from './signInAs';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('the Broadband tab updates after Amara has ended the downtime of a profile', async ({
  page,
  operator,
}) => {
  await enterAs('Amara', page, 'Broadband');
  await expect(page.getByText(/Work laptop has priority until/)).toBeVisible();
  await expectAccessible(page);

  await button(page, /^Maya .* until/).click();
  await button(page, 'Wake up all devices').waitFor();
  await expectAccessible(page);

  operator.standIn.faults.set('gateway', { when: 'BroadbandHubWithWifiAmple', delay: 1000 });
  await button(page, 'Wake up all devices').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Wake up' }).click();
  await expect(page.getByText('Waking up')).toBeVisible();
  await expect(button(page, 'Pause all devices')).toBeVisible();

  await page.goBack();
  await expect(button(page, /^Maya \d devices? connected/)).toBeVisible();
});

test('the Broadband tab works without the home Wi-Fi platform, until a refresh loads the rest', async ({
  page,
  operator,
}) => {
  operator.standIn.faults.set('gateway', { when: 'BroadbandHubWithWifiAmple', status: 500 });
  await enterAs('Niamh', page, 'Broadband');
  await expect(page.getByText(/We can’t reach your hub/)).toBeVisible();
  await expect(page.getByText(/Bill total: €/)).toBeVisible();

  operator.standIn.faults.clear();
  await button(page, 'Refresh').click();
  await button(page, /We’ve blocked a threat/).click();
  await expect(page.frameLocator('iframe').getByText('Oisín’s tablet')).toBeVisible();
});

test('the Broadband tab shows the bill even if the home Wi-Fi platform does not respond', async ({
  page,
}) => {
  let respond = () => {};
  const released = new Promise<void>((resolve) => {
    respond = resolve;
  });
  await page.route('**/graphql*', async (route) => {
    if (route.request().postData()?.includes('BroadbandHubWithWifiAmple')) await released;
    await route.continue();
  });
  await enterAs('Amara', page, 'Broadband');
  await expect(page.getByTestId('hub-awaited')).toBeVisible();
  await expect(page.getByText(/Bill total: £/)).toBeVisible();

  respond();
  await expect(page.getByTestId('profile-cell')).toHaveCount(3);
});

test('a page that was opened offline loads once the network is back', async ({ page, context }) => {
  await enterAs('Amara', page, 'Broadband');
  await button(page, /My devices/i).waitFor();
  await context.setOffline(true);
  await button(page, /My devices/i).click();
  await expect(page.getByText('You are offline')).toBeVisible();

  await context.setOffline(false);
  await expect(page.getByTestId('hub-card')).toBeVisible();
});

test.describe('on a laptop', () => {
  test.use(laptop);

  test('the keyboard reaches the profiles that do not fit on the tab', async ({ page }) => {
    await enterAs('Gwen', page, 'Broadband');
    await expect(page.getByTestId('profile-cell')).toHaveCount(5);

    await page.getByTestId('profile-cell').last().focus();
    await page.keyboard.press('Tab');
    await expect(button(page, '2 more')).toBeFocused();
    await page.keyboard.press('Enter');

    await button(page, 'Show all').press('Enter');
    await expect(page.getByTestId('profile-card')).toHaveCount(7);
    await expectAccessible(page);
  });
});
