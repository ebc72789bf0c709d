import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs } from './signInAs';
import { turnWheelTo } from './timeWheels';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const answer = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name }).click();
const nameField = (page: Page) => page.getByRole('textbox', { name: 'Schedule name' });

async function setHour(page: Page, row: 'pause' | 'resume', hour: number) {
  await page.getByTestId(`${row}-time`).click();
  await turnWheelTo(page, 'hour', hour);
  await button(page, 'Confirm').click();
}

test('a customer can add two schedules to a profile, and change and delete the second', async ({
  page,
}) => {
  await enterAs('Gwen', page, 'Broadband');
  await button(page, /^Gwen \d devices? connected/).click();

  await button(page, 'Create a downtime schedule').click();
  await page.getByRole('radio').nth(1).click();
  await expect(nameField(page)).toHaveValue('Bedtime');
  await expectAccessible(page);
  await button(page, 'Next').click();
  await expect(button(page, 'Create schedule')).toBeDisabled();
  await button(page, /FRIDAY/).click();
  await button(page, /MONDAY/).click();
  await expectAccessible(page);
  // A double click must not create two schedules.
  await button(page, 'Create schedule').dblclick();
  await expect(button(page, 'Create schedule')).toHaveCount(0);
  await expect(button(page, /^Bedtime 20:00 - 08:00/)).toBeVisible();

  await button(page, 'Create another schedule').click();
  await nameField(page).fill('Zoë’s lie-in');
  await button(page, 'Next').click();
  await button(page, /TUESDAY/).click();
  await setHour(page, 'pause', 0);
  await expect(page.getByText("There's an overlap with another schedule.")).toBeVisible();
  await expect(page.getByTestId('overlapping-schedules')).toContainText('Bedtime');
  await expect(button(page, 'Create schedule')).toBeDisabled();
  await expectAccessible(page);

  await page.keyboard.press('Escape');
  await answer(page, 'Keep editing');
  await setHour(page, 'pause', 8);
  await button(page, 'Create schedule').click();

  await button(page, /^Zoë’s lie-in 08:00 - 14:00/).click();
  await expect(nameField(page)).toHaveValue('Zoë’s lie-in');
  await expectAccessible(page);
  await button(page, 'Next').click();
  await setHour(page, 'resume', 0);
  await button(page, 'Save changes').click();

  await button(page, /^Zoë’s lie-in 08:00 - 00:00/).click();
  await button(page, 'Delete schedule').click();
  await answer(page, 'Confirm');
  await expect(nameField(page)).toHaveCount(0);
  await expect(page.getByTestId('schedule-card')).toHaveCount(1);
  await expectAccessible(page);
});
