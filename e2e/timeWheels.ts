import { expect, type Page } from '@playwright/test';

type Unit = 'hour' | 'minute';

export const wheel = (page: Page, name: Unit) => page.getByRole('slider', { name });

/** Expects this value both in the wheel's accessible value and on its centre line. */
export async function expectWheelAt(page: Page, unit: Unit, value: number) {
  await expect(wheel(page, unit)).toHaveAttribute('aria-valuenow', `${value}`);
  const readCentreLine = () =>
    wheel(page, unit).evaluate((frame) => {
      const { x, y, width, height } = frame.getBoundingClientRect();
      return document.elementFromPoint(x + width / 2, y + height / 2)?.textContent;
    });
  await expect.poll(readCentreLine).toBe(`${value}`.padStart(2, '0'));
}

/** Sets the wheel with the keyboard, starting from 0. */
export async function turnWheelTo(page: Page, unit: Unit, value: number) {
  await wheel(page, unit).press('Home');
  for (let step = 0; step < value; step++) await page.keyboard.press('ArrowUp');
  await expectWheelAt(page, unit, value);
}

/**
 * Swipes the wheel up by this many numbers. Pauses before lifting the finger, because the wheel
 * would otherwise keep spinning.
 */
export async function swipeWheel(page: Page, unit: Unit, numbers: number) {
  const box = await wheel(page, unit).boundingBox();
  if (!box) throw new Error(`The ${unit} wheel is not visible`);
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', distance: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: box.x + box.width / 2, y: box.y + box.height / 2 - distance }],
    });

  await touch('touchStart', 0);
  // The browser ignores the first 15 pixels of a drag, because the touch could still be a tap. On a
  // busy machine, it joins quick movements, and would ignore more.
  await touch('touchMove', 15);
  await page.waitForTimeout(100);
  for (let step = 1; step <= 10; step++) await touch('touchMove', 15 + numbers * 4 * step);
  await page.waitForTimeout(200);
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}
