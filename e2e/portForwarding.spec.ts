import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, laptop, test } from './fixtures';
import { openAdvancedWifi } from './openAdvancedWifi';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const dropdown = (page: Page, name: string) => page.getByRole('combobox', { name });

async function pick(page: Page, name: string, option: string) {
  await dropdown(page, name).click();
  await page.getByRole('option', { name: option, exact: true }).click();
}

test('a customer can add their first rule after a warning, and see it in the overview', async ({
  page,
}) => {
  await openAdvancedWifi('Niamh', page);
  await button(page, 'Port forwarding').click();
  await button(page, 'Set up a port forward').click();

  await dropdown(page, 'Choose a device').press('Enter');
  const options = page.getByRole('listbox').getByRole('option');
  await expect(options.nth(1)).toBeFocused();
  await page.keyboard.press('ArrowDown');
  await expect(options.nth(2)).toBeFocused();
  await page.keyboard.press('Enter');
  await button(page, 'Add a port number').press('Enter');
  await field(page, 'Port number 1').fill('25565');
  await pick(page, 'Protocol 1', 'TCP');
  await expect(page.getByTestId('summary-of-ports')).toContainText(/25565\s+TCP$/);
  await expectAccessible(page);

  await button(page, 'Apply rules').click();
  await button(page, 'Not now').click();
  await expect(field(page, 'Port number 1')).toHaveValue('25565');
  await button(page, 'Apply rules').click();
  await button(page, 'Open these ports').click();
  await expect(page.getByText('Port forward rule added')).toBeInViewport();
  await expect(button(page, /1 rule active/)).toBeVisible();
  await expectAccessible(page);

  await button(page, 'Back to previous').click();
  await expect(button(page, 'Security level')).toBeVisible();
});

test.describe('with a mouse', () => {
  test.use(laptop);

  test('a customer is told of a port conflict, and can add, change and delete rules', async ({
    page,
  }) => {
    await openAdvancedWifi('Amara', page);
    await button(page, 'Port forwarding').click();
    await button(page, 'Add a port forward').click();
    await pick(page, 'Choose a device', 'Hall camera');
    await button(page, 'Add a port range').click();
    await field(page, 'Port start 1').fill('8000');
    await field(page, 'Port end 1').fill('8100');
    await expect(page.getByText('are already assigned to Study computer')).toBeVisible();
    await expect(button(page, 'Apply rules')).toBeDisabled();

    await button(page, 'Back to previous').click();
    await button(page, 'Keep editing').click();
    await field(page, 'Port end 1').fill('8010');
    await button(page, 'Apply rules').click();
    await expect(page.getByText('Forward these ports to Hall camera?')).toBeVisible();
    await button(page, /^Apply$/).click();
    await expect(button(page, /^Hall camera.*1 rule active/)).toBeVisible();

    await button(page, /^Games console.*2 rules active/).click();
    await button(page, 'Remove port 1').click();
    await expect(page.locator(':focus')).toContainText(/^Add a port number/);
    await button(page, 'Save changes').click();
    await expect(button(page, /^Games console.*1 rule active/)).toBeVisible();

    await button(page, /^Study computer/).click();
    await button(page, 'Delete all rules').click();
    await button(page, /^Delete$/).click();
    await expect(page.getByText('Port forward rules deleted')).toBeInViewport();
    await expect(button(page, /rules? active/)).toHaveCount(2);

    // The form must not remember the device that was edited last.
    await button(page, 'Add a port forward').click();
    await expect(dropdown(page, 'Choose a device')).toBeVisible();
  });
});
