import { dragByMouse } from './dragByMouse';
import { expectAccessible } from './expectAccessible';
import { expect, laptop, test } from './fixtures';
import { enterAs, signInAs } from './signInAs';

test.describe('on a laptop', () => {
  test.use(laptop);

  test('Amara can change slides by button, mouse and keyboard, and open one', async ({ page }) => {
    await enterAs('Amara', page);
    const hero = page.getByTestId('home-hero-carousel');
    await hero.scrollIntoViewIfNeeded();
    async function expectSlide(index: number) {
      const slide = hero.getByRole('button', { name: `Item ${index + 1} of 4.` });
      await expect(slide).toBeInViewport({ ratio: 0.99 });
      await expect(hero.getByTestId(`indicator-dot-${index}`)).toHaveCount(4);
      return slide;
    }
    await expectSlide(0);
    await expectAccessible(page);

    await hero.getByRole('button', { name: 'Navigate to next slide' }).click();
    const offer = await expectSlide(1);
    await expect(offer).toHaveAccessibleName(/Was £28.50, now £19 .* Add Matchday Extra/);
    await expectAccessible(page);
    await dragByMouse(offer, { x: -200 });
    await (await expectSlide(2)).focus();
    await page.keyboard.press('Tab');
    await expectSlide(3);

    await page.setViewportSize({ width: 320, height: 900 });
    await expect(await expectSlide(3)).toBeFocused();
    await page.keyboard.press('Enter');
    await expect(page.getByText('Give your hub some air')).toBeInViewport();
  });
});

test('Amara sees a new recommendation after she has bought the first one', async ({ page }) => {
  await enterAs('Amara', page);
  const card = page.getByTestId('homescreen-recommendation-tile');
  const add = card.getByRole('button', { name: 'Add an outdoor camera' });
  // The card slides into place only after it has been scrolled into view.
  await add.scrollIntoViewIfNeeded();
  await expectAccessible(page);
  await add.click();

  const site = page.frameLocator('iframe');
  await site.getByRole('button', { name: 'Continue' }).click();
  await site.getByRole('button', { name: 'Place order' }).click();
  await expect(site.getByText('Thanks, your order is in')).toBeVisible();

  await page.getByRole('button', { name: 'Close content' }).click();
  await expect(card).toContainText('Full Fibre 900');
});

test('Niamh can filter her offers and read about a new one', async ({ page }) => {
  await enterAs('Niamh', page);
  const offers = page.getByTestId('customer-offers-carousel');
  await expect(offers.getByRole('button', { name: 'Data that rolls over' })).toBeAttached();

  await offers.getByRole('radio', { name: 'New' }).click();
  await expect(offers.getByRole('button', { name: 'Data that rolls over' })).toHaveCount(0);
  await expectAccessible(page);
  await offers.getByRole('button', { name: 'Reef Diaries' }).click();
  await expect(page.getByText('one very persistent octopus')).toBeVisible();
  await expectAccessible(page);
});

for (const [name, price] of [
  ['Niamh', '€8'],
  ['Carys', '£8'],
] as const) {
  test(`without consent, ${name} sees the default deal for her country`, async ({ page }) => {
    await signInAs(name, page, 'Reject all');
    await page.getByRole('button', { name: `from ${price} a month` }).click();
    await expect(page.frameLocator('iframe').getByText('This week’s deals')).toBeVisible();
    await expect(page.getByText('Data that rolls over')).toHaveCount(0);
  });
}
