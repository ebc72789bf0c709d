import type { Page } from '@playwright/test';
import { dragByMouse } from './dragByMouse';
import { expectAccessible } from './expectAccessible';
import { expect, laptop, test } from './fixtures';
import { enterAs } from './signInAs';

const article = '/app/article?id=better-wifi';

/** Returns the index of the current page's dot, which has a different colour from the others. */
const findCurrentDot = (page: Page) =>
  page.getByTestId('scroll-dots').evaluate(({ children }) => {
    const colours = [...children].map((dot) => getComputedStyle(dot).backgroundColor);
    return colours.findIndex((it) => colours.indexOf(it) === colours.lastIndexOf(it));
  });

test.describe('on a laptop', () => {
  test.use(laptop);

  test('Amara can read an article by mouse and keyboard, and return to Home', async ({ page }) => {
    await enterAs('Amara', page);
    await page.goto(article);
    await expect(page.getByText('Give your hub some air')).toBeInViewport();
    await expectAccessible(page);

    await dragByMouse(page.getByTestId('dynamic-pager'), { x: -300 });
    await expect(page.getByText('Plug in what stays put')).toBeInViewport({ ratio: 1 });
    await expect.poll(() => findCurrentDot(page)).toBe(1);

    await page.getByText('Plug in what stays put').click();
    await page.keyboard.press('ArrowRight');
    const lastPage = page.getByTestId('scroll_view_page_2');
    await expect(lastPage).toBeInViewport({ ratio: 0.99 });

    await page.setViewportSize({ width: 320, height: 640 });
    await expect(lastPage).toHaveCSS('width', '320px');
    await expect(lastPage).toBeInViewport({ ratio: 0.99 });
    await expect.poll(() => findCurrentDot(page)).toBe(2);

    await page.getByRole('button', { name: 'Take me home' }).click();
    await expect(page.getByText('All your Orvo, in one place')).toBeVisible();
    await expect(lastPage).toHaveCount(0);
  });
});

test('a campaign that fails to load can be retried, and is then available offline', async ({
  page,
  operator,
}) => {
  await enterAs('Amara', page);
  operator.standIn.faults.set('content', { status: 503 });
  await page.goto('/app/campaign?id=winter-of-sport');
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible();

  operator.standIn.faults.set('content', {});
  await tryAgain.click();
  await expect(page.getByText('The best seat in the house')).toBeVisible();

  await page.context().setOffline(true);
  await expect(page.getByRole('button', { name: 'Meet Orvo Lumira' })).toBeVisible();
});

test('Home shows a film of Euan’s own TV, and the hero opens its guide', async ({ page }) => {
  await enterAs('Euan', page);
  const film = page.getByTestId('smartTvGreenFilm-video').locator('video');
  await expect
    .poll(() => film.evaluate((it: HTMLVideoElement) => it.currentTime))
    .toBeGreaterThan(0);

  await page.getByRole('button', { name: 'Get to know Orvo Lumira' }).click();
  await expect(page.getByRole('heading', { name: /get to know/i })).toBeVisible();
  await expect(film).toHaveCount(0);
});
