import { expect, test } from './fixtures';

test.use({ folder: 'dist/gallery' });

test('the tab key leads from card to card, each in full view', async ({ page }) => {
  await page.goto('/?group=lists&story=HundredCardsThatRoll');
  await page.getByRole('button').first().focus();

  // The last ones are drawn on the way.
  const card = page.locator(':focus');
  for (let place = 1; place <= 15; place++) {
    await expect(card).toContainText(`Offer ${place}`);
    await expect(card).toBeInViewport({ ratio: 1 });
    await page.keyboard.press('Tab');
  }
});
