import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, laptop, moving, test } from './fixtures';
import { enterAs } from './signInAs';

test.use(moving);

const thumbnails = (page: Page) => page.getByTestId('stories-carousel').getByRole('button');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Waits until the film has a length. Only then does its part of the story count as seen. */
const expectFilm = (page: Page) =>
  expect(page.getByTestId('story-segment-video').locator('video')).not.toHaveJSProperty(
    'readyState',
    0,
  );

test('a story that was watched to the end turns grey and moves to the end of the list', async ({
  page,
}) => {
  await enterAs('Amara', page);
  await button(page, 'Match day story. UNSEEN.').click();
  await expect(page.getByText('Derby day, under the lights')).toBeVisible();

  await expect(page.getByText('Keep your hub off the floor')).toBeVisible({ timeout: 10_000 });
  await expect(page.getByTestId('story-screen')).toHaveCount(1);
  await button(page, 'Pause').click();
  await expectAccessible(page);
  await expect(page.getByRole('heading', { level: 1 })).toHaveAccessibleName(
    /^Orvo Broadband story/,
  );
  await button(page, 'Close story').click();

  await expect(thumbnails(page).last()).toHaveAccessibleName('Match day story. SEEN.');
  await expect(button(page, 'WiFi tips story. UNSEEN.')).toBeVisible();
  await page.reload();
  await expect(thumbnails(page).last().getByTestId('viewed-thumbnail')).toBeVisible();
});

test.describe('with a keyboard', () => {
  test.use(laptop);

  test('the story player can be used and closed, even if its scripts load late', async ({
    page,
  }) => {
    await enterAs('Amara', page);
    await page.route(/StoryScreen/, (route) => setTimeout(() => route.continue(), 1500));
    await thumbnails(page).first().press('Enter');

    await button(page, 'Pause').press('Enter');
    await expect(button(page, 'Play')).toBeFocused();
    await expectFilm(page);
    await button(page, 'Next story').press('Enter');
    await expect(page.getByText('Far Orbit is back')).toBeVisible();
    await expectFilm(page);
    await expect(page.getByTestId('story-screen').getByTestId('loading-spinner')).toHaveCount(0);
    await expect(button(page, 'Next story')).toBeFocused();

    // After the last button, the focus returns to the first one. The page behind the story cannot
    // take the focus.
    for (let press = 0; press < 7; press++) {
      await page.keyboard.press('Tab');
      await expect(page.locator('[aria-hidden="true"] :focus')).toHaveCount(0);
    }
    await page.getByTestId('home-navbar-tab').focus();
    await expect(page.getByTestId('home-navbar-tab')).not.toBeFocused();
    await button(page, 'Next story').press('Enter');
    await expect(page.getByText('Far Orbit is back')).toHaveCount(0);
    await page.keyboard.press('Escape');
    await expect(button(page, 'New on TV story. SEEN.')).toBeFocused();
  });
});
