import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, laptop, test } from './fixtures';
import { enterAs } from './signInAs';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();
const openFlow = (page: Page) => press(page, /Device\spriority/);

async function chooseDevice(page: Page, name: string) {
  await press(page, 'Show all');
  await page.getByRole('radio', { name }).click();
  await press(page, 'Next');
}

async function chooseHours(page: Page, name: string) {
  await page.getByTestId('dropdown-pressable').click();
  await page.getByRole('option', { name }).click();
}

/** Reads the end time from the success screen, as text and in minutes after midnight. */
async function readEnd(page: Page) {
  const outcome = await page.getByTestId('prioritised-success-screen').innerText();
  const [text = '', hour, minute] = /(\d+):(\d+)/.exec(outcome) ?? [];
  return { text, minutes: Number(hour) * 60 + Number(minute) };
}

test('a customer can prioritise a laptop, extend its priority and end it', async ({
  page,
  operator,
}) => {
  const banner = page.getByTestId('prioritisation-banner');
  await enterAs('Niamh', page, 'Broadband');
  await openFlow(page);
  await press(page, 'Get started');
  await page.getByRole('radio', { name: 'Filter devices by Computer' }).click();
  await page.getByRole('radio', { name: 'Niamh’s laptop' }).click();
  await expectAccessible(page);
  await press(page, 'Next');

  await chooseHours(page, '2 hours');
  await expectAccessible(page);
  await press(page, 'Prioritise device');
  await press(page, 'Prioritise');
  const first = await readEnd(page);
  await press(page, 'Done');
  await expect(banner).toContainText(`Niamh’s laptop has priority until ${first.text}`);

  await banner.getByRole('button').click();
  await press(page, 'Add more time');
  await chooseHours(page, '1 hour');
  // To extend a priority, the app first ends the current one and then requests a new one. Let the
  // second request fail.
  operator.standIn.faults.set('gateway', { when: 'durationInMinutes', status: 500, times: 1 });
  await press(page, 'Extend priority');
  await press(page, 'Close');
  await press(page, 'Extend priority');
  const second = await readEnd(page);
  // The app adds only the whole minutes that remain of the old priority, so one minute can be
  // missing.
  expect([59, 60]).toContain((second.minutes - first.minutes + 24 * 60) % (24 * 60));
  await press(page, 'Done');
  await expect(banner).toContainText(second.text);

  await openFlow(page);
  await press(page, 'End priority');
  await press(page, 'Done');
  await expect(banner).toHaveCount(0);

  await openFlow(page);
  await expect(page.getByTestId('select-device-radio-0')).toContainText('Niamh’s laptop');
});

test('finds a priority whose response was lost, although the clock is five minutes fast', async ({
  page,
  operator,
}) => {
  await page.clock.install({ time: Date.now() + 5 * 60_000 });
  await enterAs('Niamh', page, 'Broadband');
  await openFlow(page);
  await press(page, 'Get started');
  await page.getByRole('radio', { name: 'Niamh’s laptop' }).click();
  await press(page, 'Next');
  await chooseHours(page, '2 hours');
  await press(page, 'Prioritise device');
  const lost = { when: 'durationInMinutes', dropAnswer: true, times: 1 };
  operator.standIn.faults.set('gateway', lost);
  await press(page, 'Prioritise');
  await expect(page.getByTestId('prioritised-success-screen')).toContainText('Niamh’s laptop');
});

test('without the Wi-Fi pack, the tile opens the offer', async ({ page }) => {
  await enterAs('Carys', page, 'Broadband');
  await openFlow(page);
  await press(page, 'Get WiFi Ample');
  await expect(page.getByRole('heading', { name: 'Upgrade Your Broadband' })).toBeVisible();
});

test.describe('on a laptop', () => {
  test.use(laptop);

  test('a device with a weak signal can be prioritised, and the hours chosen by keyboard', async ({
    page,
  }) => {
    await enterAs('Niamh', page, 'Broadband');
    await openFlow(page);
    await press(page, 'Get started');
    await chooseDevice(page, 'Attic TV');
    await press(page, 'Prioritise anyway');

    const field = page.getByTestId('dropdown-pressable');
    const option = (name: string) => page.getByRole('option', { name });
    await field.click({ trial: true });
    await field.press('Enter');
    await expect(option('1 hour')).toBeFocused();
    await expectAccessible(page);
    const [list, box] = [await page.getByRole('listbox').boundingBox(), await field.boundingBox()];
    expect(list?.x).toBeCloseTo((box?.x ?? 0) - 8);

    for (const key of ['End', 'ArrowUp', 'Enter']) await page.keyboard.press(key);
    await expect(field).toContainText('7 hours');
    await expect(field).toBeFocused();

    await page.keyboard.press('ArrowDown');
    await expect(option('7 hours')).toBeFocused();
    for (const key of ['Home', 'Escape']) await page.keyboard.press(key);
    await expect(field).toContainText('7 hours');
    await expect(field).toBeFocused();
  });
});
