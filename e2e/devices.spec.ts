import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, laptop, test } from './fixtures';
import { enterAs } from './signInAs';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const searchBox = (page: Page) => page.getByRole('textbox', { name: 'Search by name' });

async function openSearchAs(name: string, page: Page) {
  await enterAs(name, page, 'Broadband');
  await button(page, /My devices/i).click();
  // Press Enter instead of clicking, because a click can miss while the page slides in.
  await button(page, 'Search for a device').press('Enter');
}

test('a customer can find a tablet, rename it and assign it to a profile', async ({ page }) => {
  await openSearchAs('Amara', page);
  await searchBox(page).fill('kitchen');
  await expectAccessible(page);
  await button(page, /^Kitchen tablet/).click();

  await button(page, 'Edit icon').click();
  await page.getByRole('textbox', { name: 'Device name' }).fill('Zoë’s tablet');
  await expectAccessible(page);
  // The browser's Back asks before it discards the new name, as the arrow in the header does, and
  // asks only once.
  await page.goBack();
  await page.goBack();
  await button(page, 'Keep editing').click();
  await button(page, 'Save').click();
  await expect(page.getByRole('heading', { name: 'Zoë’s tablet' })).toBeVisible();

  await button(page, 'Manage this device’s profile').click();
  await page.getByRole('radio', { name: 'Maya' }).click();
  await expectAccessible(page);
  await button(page, 'Save').click();
  await expect(button(page, 'Save')).toHaveCount(0);
  await expectAccessible(page);

  await page.getByTestId('profile-card').click();
  await expect(page.getByRole('heading', { name: 'Assigned devices' })).toBeVisible();
  await expect(button(page, /^Zoë’s tablet/)).toHaveCount(1);

  await button(page, 'Back to previous').click();
  await expect(page.getByRole('heading', { name: 'Assigned devices' })).toHaveCount(0);
  await button(page, 'Back to previous').click();
  await expect(page.getByText('Nothing found for “kitchen”')).toBeVisible();
  await searchBox(page).fill('zoë');
  await page.getByRole('radio', { name: 'Filter devices by Tablet' }).click();
  await expect(button(page, /Zoë’s/)).toHaveText([/^Zoë’s tablet.* until /]);
});

test('a customer can end the pause of one device and remove another', async ({ page, context }) => {
  const confirm = (name: string) => page.getByRole('dialog').getByRole('button', { name }).click();
  await openSearchAs('Amara', page);

  await button(page, /^Living room TV/).click();
  await button(page, 'Wake up').waitFor();
  await context.setOffline(true);
  await button(page, 'Wake up').click();
  await confirm('Confirm');
  await confirm('Close');
  await context.setOffline(false);
  await button(page, 'Wake up').click();
  await confirm('Confirm');
  await expect(button(page, 'Pause this device')).toBeVisible();
  await button(page, 'Back to previous').click();

  await searchBox(page).fill('printer');
  await button(page, /^Printer/).click();
  await button(page, 'Remove this device').click();
  await confirm('Remove');
  await expect(page.getByText('Nothing found for “printer”')).toBeVisible();
});

test('a search can be replaced before all of its rows are measured', async ({ page }) => {
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await openSearchAs('Amara', page);
  const cards = page.getByTestId('search-output').getByTestId('device-card');
  await searchBox(page).fill('printer');
  await expect(cards).toHaveCount(1);
  for (const search of ['tablet', 'phone', 'printer', 'tablet']) {
    await page.keyboard.press('Control+A');
    await page.keyboard.press('Delete');
    await page.keyboard.type(search);
  }
  await expect(cards).toHaveCount(2);
  expect(errors).toEqual([]);
});

test.describe('in a guest house', () => {
  test.use(laptop);

  test('the Tab key moves through the devices in order, and a search scrolls to the top', async ({
    page,
  }) => {
    await openSearchAs('Gwen', page);
    const cards = page.getByTestId('search-output').getByTestId('device-card');
    const focused = page.locator(':focus');
    await cards.first().focus();
    const first = await focused.textContent();

    const passed = new Set([first]);
    for (let step = 0; step < 40; step++) {
      await page.keyboard.press('Tab', { delay: 100 });
      passed.add(await focused.textContent());
    }
    await expect(focused).toHaveAttribute('data-testid', 'device-card');
    expect(passed.size).toBe(41);
    expect(await cards.count()).toBeLessThan(40);
    // Screen readers follow the order of the document.
    await expect(async () => {
      const tops = await cards.evaluateAll((all) =>
        all.map((card) => card.getBoundingClientRect().top),
      );
      expect(tops).toEqual(tops.toSorted((a, b) => a - b));
    }).toPass();

    await searchBox(page).fill(first?.[0] ?? '');
    await expect(cards.filter({ hasText: first ?? '' })).toBeInViewport();
  });
});
