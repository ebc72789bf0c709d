import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, laptop, test } from './fixtures';
import { enterAs } from './signInAs';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const box = (page: Page, name: string) => page.getByRole('checkbox', { name });
const nameField = (page: Page) => page.getByRole('textbox', { name: 'Profile name' });
const answer = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name }).click();

test('a customer can create a profile, add a bedtime, rename the profile and delete it', async ({
  page,
}) => {
  await enterAs('Niamh', page, 'Broadband');
  await button(page, 'Create a profile').click();
  await button(page, 'Get started').click();
  await nameField(page).fill('Oisin');
  await page.getByRole('radio', { name: 'Owl' }).click();
  await expectAccessible(page);
  await button(page, 'Next').click();

  await button(page, 'Show all').click();
  await box(page, 'Oisín’s phone').click();
  await box(page, 'Oisín’s tablet').click();
  await button(page, 'Create profile').click();
  await expect(page.getByRole('heading', { name: 'Profile created' })).toBeVisible();
  await button(page, 'Go to profile').click();
  await expect(button(page, /^Oisín’s/)).toHaveCount(2);

  await button(page, 'Create a downtime schedule').click();
  await button(page, 'Create a schedule').click();
  await page.getByRole('radio').nth(1).click();
  await button(page, 'Next').click();
  await button(page, 'MONDAY').click();
  await button(page, 'Create schedule').click();
  await expect(page.getByTestId('schedule-card')).toContainText('Bedtime');

  await button(page, 'Edit profile settings').click();
  await nameField(page).fill('Ossie');
  await button(page, 'Save').click();
  await expect(nameField(page)).toHaveCount(0);
  await expect(page.getByTestId('profile-detail-screen').getByText('Ossie')).toBeVisible();

  await button(page, 'Edit profile settings').click();
  await button(page, 'Delete profile').click();
  await answer(page, 'Delete');
  await expect(page.getByRole('heading', { name: 'Your profiles' })).toBeVisible();

  // The page of the deleted profile must not be in the back stack.
  await button(page, 'Back to previous').click();
  await button(page, /My devices/i).click();
  await button(page, 'Search for a device').click();
  await button(page, /^Oisín’s phone/).click();
  await expect(page.getByText('Not in a profile yet')).toBeVisible();
});

test.describe(() => {
  test.use(laptop);

  test('a customer can move a device to another profile, even after a failed request', async ({
    page,
    context,
  }) => {
    await enterAs('Amara', page, 'Broadband');
    await button(page, /^Tobi/).click();
    await button(page, 'Manage profile devices').click();
    await box(page, 'Amara’s phone').press('Space');
    await expectAccessible(page);
    await page.keyboard.press('Escape');
    await answer(page, 'Keep editing');

    await context.setOffline(true);
    await button(page, 'Save').click();
    await answer(page, 'Move');
    await expect(page.getByRole('dialog', { name: 'Something went wrong' })).toBeVisible();
    await answer(page, 'Close');
    await context.setOffline(false);

    await expect(button(page, 'Save')).toBeFocused();
    await page.keyboard.press('Enter');
    await answer(page, 'Move');
    await expect(
      page.getByTestId('profile-detail-screen').getByText('Amara’s phone'),
    ).toBeVisible();
  });
});
