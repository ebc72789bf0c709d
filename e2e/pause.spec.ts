import type { Page } from '@playwright/test';
import { asksFor } from './asksFor';
import { dragByMouse } from './dragByMouse';
import { expectAccessible } from './expectAccessible';
import { expect, laptop, test } from './fixtures';
import { enterAs } from './signInAs';
import { expectWheelAt, swipeWheel, turnWheelTo, wheel } from './timeWheels';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const answer = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).click();
const customTimer = (page: Page) => page.getByRole('radio', { name: 'Set a custom timer' });

async function openProfilePause(page: Page) {
  await enterAs('Amara', page, 'Broadband');
  await button(page, /^Amara \d devices? connected/).click();
  await button(page, 'Pause all devices').click();
}

test('a phone can be paused for 30 minutes after a failed request, and woken up', async ({
  page,
  operator,
}) => {
  await enterAs('Amara', page, 'Broadband');
  await button(page, /My devices/i).click();
  // Press Enter instead of clicking, because a click can miss while the screen slides in.
  await button(page, 'Search for a device').press('Enter');
  await button(page, /^Amara’s phone/).click();
  await page.getByTestId('pause-device-button').click();
  await page.getByRole('radio', { name: '30 Minutes' }).click();
  await expectAccessible(page);

  const pause = page.getByTestId('pause-device-screen').getByTestId('pause-device-button');
  operator.standIn.faults.set('gateway', { when: 'PauseDeviceDuration', status: 500 });
  await pause.click();
  await answer(page, 'Close');
  await expect(page.getByRole('radio', { name: '30 Minutes' })).toBeChecked();

  operator.standIn.faults.clear();
  await pause.click();
  await expect(pause).toHaveCount(0);
  await expect(page.getByText(/Paused until .*\d\d:\d\d/).last()).toBeVisible();
  await expectAccessible(page);

  await button(page, /^Wake/).click();
  await page.getByRole('dialog').getByRole('button').last().click();
  await expect(page.getByTestId('pause-device-button')).toHaveText(/Pause/);
});

test('a profile can be paused for 1 hour 5 minutes, and woken up', async ({ page }) => {
  await openProfilePause(page);
  await customTimer(page).click();
  await expect(button(page, 'Set timer')).toBeDisabled();
  await expect(wheel(page, 'hour')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Please select a custom time')).toBeVisible();
  await expect(page.getByTestId('pause-profile-button')).toBeDisabled();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Set', exact: true }).click();
  await expectWheelAt(page, 'hour', 0);
  await swipeWheel(page, 'hour', 1);
  await expectWheelAt(page, 'hour', 1);
  await swipeWheel(page, 'minute', 5);
  await expectWheelAt(page, 'minute', 5);
  await expectAccessible(page);
  await button(page, 'Set timer').click();

  await page.getByTestId('pause-profile-button').click();
  const sent = page.waitForRequest(asksFor('PT1H5M'));
  await answer(page, 'Pause');
  await sent;
  await expect(page.getByTestId('pause-profile-button')).toHaveCount(0);
  await expect(page.getByText(/Paused until .*\d\d:\d\d/).last()).toBeVisible();
  await expectAccessible(page);

  await button(page, 'Wake up all devices').click();
  await answer(page, 'Wake up');
  await expect(button(page, 'Pause all devices')).toBeVisible();
});

test.describe('on a laptop', () => {
  test.use(laptop);

  test('the time wheels wrap around with the mouse and the keyboard', async ({ page }) => {
    await openProfilePause(page);
    await customTimer(page).click();
    await expectWheelAt(page, 'hour', 0);

    await dragByMouse(wheel(page, 'hour'), { y: 90 });
    await expectWheelAt(page, 'hour', 22);
    await page.mouse.wheel(0, 50);
    await expectWheelAt(page, 'hour', 23);
    await wheel(page, 'minute').hover();
    await page.mouse.wheel(0, 40);
    await expectWheelAt(page, 'minute', 1);

    await turnWheelTo(page, 'hour', 23);
    await page.keyboard.press('ArrowUp');
    await expectWheelAt(page, 'hour', 0);
    await expectAccessible(page);
    await button(page, 'Set timer').press('Enter');
    await expect(page.getByTestId('time-select')).toHaveText(/00\s*hours\s*01\s*minute\s*Set/);
    await expect(page.getByRole('slider')).toHaveCount(0);
  });
});
