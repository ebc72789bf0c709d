import type { Locator } from '@playwright/test';
import { dragByMouse } from './dragByMouse';
import { expect, laptop, test } from './fixtures';
import { enterAs } from './signInAs';
import { turnWheelTo } from './timeWheels';

test.use(laptop);

const column = { left: 480, right: 960 };

const findSides = (element: Locator) =>
  element.evaluate((node) => {
    const { left, right } = node.getBoundingClientRect();
    return { left: Math.round(left), right: Math.round(right) };
  });

test('on a laptop, the tabs are in a column as wide as a phone', async ({ page }) => {
  await enterAs('Amara', page);
  for (const tab of await page.getByRole('tab').all()) {
    const { left, right } = await findSides(tab);
    expect(left).toBeGreaterThanOrEqual(column.left);
    expect(right).toBeLessThanOrEqual(column.right);
  }
});

test('scroll bars take no space from the pages', async ({ page }) => {
  await enterAs('Amara', page);
  const { left, right } = await findSides(page.getByText('Hello Amara'));
  expect(column.right - right).toBe(left - column.left);
});

test.describe('at 400 % zoom', () => {
  const viewport = { width: 320, height: 256 };
  test.use({ viewport });

  test('a customer can find a device and set a timer for its pause', async ({ page }) => {
    const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
    await enterAs('Amara', page, 'Broadband');
    await press(/My\sdevices/i);
    await press('Search for a device');
    await page.getByRole('textbox', { name: 'Search by name' }).fill('kitchen');
    await press(/^Kitchen tablet/);
    await press('Pause this device');
    await page.getByRole('radio', { name: 'Set a custom timer' }).click();
    await turnWheelTo(page, 'hour', 3);
    await press('Set timer');
    await expect(page.getByTestId('time-select')).toHaveText(/03\s*hours\s*00\s*minutes/);
  });

  test('the devices of an open search stay in reach', async ({ page }) => {
    await page.setViewportSize(laptop.viewport);
    await enterAs('Amara', page, 'Broadband');
    await page.getByRole('button', { name: /My\sdevices/i }).click();
    await page.getByRole('button', { name: 'Search for a device' }).click();
    const tablet = page.getByRole('button', { name: /^Kitchen tablet/ }).last();
    await expect(tablet).toBeVisible();
    await page.setViewportSize(viewport);
    await tablet.click();
    await expect(page.getByRole('button', { name: 'Pause this device' })).toBeVisible();
  });

  test('a long title does not cover the back button', async ({ page }) => {
    await enterAs('Amara', page);
    await page.goto('/app/pdp/MOV_COMP/All the films that you could wish for');
    const back = page.getByRole('button', { name: 'Back to previous' });
    await back.click();
    await expect(back).toHaveCount(0);
  });
});

test.describe('a carousel', () => {
  test.use({ folder: 'dist/gallery' });

  test('can be dragged with the mouse without pressing a card', async ({ page }) => {
    await page.goto('/?group=lists&story=HundredCardsThatSnap');
    const card = page.getByRole('button').first();
    const clicks = await card.evaluateHandle((node) => {
      const received: string[] = [];
      node.addEventListener('click', ({ type }) => received.push(type));
      return received;
    });

    const { left, right } = await findSides(card);
    await card.click();
    await dragByMouse(card, { x: -200 });

    // The second card is now where the first one was.
    await expect.poll(() => findSides(card)).toEqual({ left: left - 296, right: right - 296 });
    expect(await clicks.jsonValue()).toHaveLength(1);
  });
});
