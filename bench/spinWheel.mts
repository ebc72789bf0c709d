import type { Page } from '@playwright/test';
import { enterAs } from '../e2e/signInAs';
import { expectWheelAt, wheel } from '../e2e/timeWheels';

/** Opens the time wheels for pausing a profile. */
export async function openWheels(page: Page) {
  await enterAs('Amara', page, 'Broadband');
  await page.getByRole('button', { name: /^Amara \d devices? connected/ }).click();
  await page.getByRole('button', { name: 'Pause all devices' }).click();
  // A click can miss while the dialog slides in.
  await page.getByRole('radio', { name: 'Set a custom timer' }).press('Space');
  await expectWheelAt(page, 'minute', 0);
  // Wait until the dialog has faded in.
  await page.waitForTimeout(500);
}

/** Returns the milliseconds of each frame while the minutes wheel spins and comes to rest. */
export const timeSpin = (page: Page) =>
  wheel(page, 'minute').evaluate(async (slider) => {
    const scroller = slider.querySelector('[data-testid="minute-wheel"]');
    if (!scroller) throw new Error('The wheel has nothing to scroll');
    const before = slider.ariaValueNow;
    const frames: number[] = [];
    let last = await new Promise(requestAnimationFrame);

    while (slider.ariaValueNow === before) {
      if (frames.length > 600) throw new Error('The wheel has not told where it stopped');
      // Scroll one and a half turns, so that the wheel loops on the way.
      if (frames.length < 90) scroller.scrollTop += 40;
      const now = await new Promise(requestAnimationFrame);
      frames.push(now - last);
      last = now;
    }
    return frames;
  });
