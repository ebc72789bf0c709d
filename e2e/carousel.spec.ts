import { expect, test } from './fixtures';

test.use({ folder: 'dist/gallery' });

test('the Tab key moves from card to card, and each is fully visible', async ({ page }) => {
  await page.goto('/?group=lists&story=HundredCardsThatRoll');
  await page.getByRole('button').first().focus();

  // The last cards are not rendered until the focus comes near them.
  const card = page.locator(':focus');
  for (let place = 1; place <= 15; place++) {
    await expect(card).toContainText(`Offer ${place}`);
    await expect(card).toBeInViewport({ ratio: 1 });
    await page.keyboard.press('Tab');
  }
});
