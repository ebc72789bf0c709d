import type { Page } from '@playwright/test';
import { enterAs } from '../e2e/signInAs';

/** Opens the device search of the guest house, which has 250 devices. */
export async function openDeviceSearch(page: Page) {
  await enterAs('Gwen', page, 'Broadband');
  await page.getByRole('button', { name: /My devices/i }).click();
  // Press Enter instead of clicking, because a click can miss while the screen slides in.
  await page.getByRole('button', { name: 'Search for a device' }).press('Enter');
  await page.getByTestId('search-output').getByTestId('device-card').first().waitFor();
}

/** Returns the milliseconds from a key or a press to the first frame of the updated list. */
async function timeList(page: Page, act: () => Promise<void>) {
  // Pause as a customer would between two keys, so that work left over from the last key is not
  // measured.
  await page.waitForTimeout(300);
  const painted = await page.getByTestId('search-output').evaluateHandle((list) => ({
    milliseconds: new Promise<number>((resolve) => {
      let start = 0;
      for (const type of ['keydown', 'mouseup']) {
        addEventListener(type, ({ timeStamp }) => (start = timeStamp), {
          capture: true,
          once: true,
        });
      }
      new MutationObserver((_, observer) => {
        observer.disconnect();
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
      }).observe(list, { childList: true, characterData: true, subtree: true });
    }),
  }));
  await act();
  return painted.evaluate((answer) => answer.milliseconds);
}

/** Each of these keys changes the visible cards. */
export async function timeKeys(page: Page) {
  await page.getByRole('textbox', { name: 'Search by name' }).focus();
  const times: number[] = [];
  for (const key of ['r', 'o', 's', 'Backspace', 'Backspace', 'Backspace']) {
    times.push(await timeList(page, () => page.keyboard.press(key)));
  }
  return times;
}

export async function timeChips(page: Page) {
  const chips = page.getByTestId('chips-list');
  const times: number[] = [];
  for (const label of ['Phone', 'Computer', 'TV', 'Tablet', 'Other', 'All']) {
    times.push(await timeList(page, () => chips.getByText(label, { exact: true }).click()));
  }
  return times;
}
