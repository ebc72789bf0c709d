import type { Locator, Page } from '@playwright/test';
import { dragByMouse } from './dragByMouse';
import { expectAccessible } from './expectAccessible';
import { expect, laptop, test } from './fixtures';
import { enterAs } from './signInAs';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const site = (page: Page) => page.frameLocator('iframe');
const chosenSim = (page: Page) => page.getByRole('radio', { checked: true });
const balance = (page: Page) => page.getByTestId('overlay-text');

/** The selected SIM must be in the middle of the list and named on the button. */
async function expectChosen(page: Page, name: string) {
  await expect(chosenSim(page)).toContainText(name);
  await expect(page.getByTestId('roll-data-button')).toContainText(name);
  const offCentre = async () => {
    const { x = 0, width = 0 } = (await chosenSim(page).boundingBox()) ?? {};
    return Math.abs(x + width / 2 - (page.viewportSize()?.width ?? 0) / 2);
  };
  await expect.poll(offCentre).toBeLessThan(3);
}

/** Taps twice, slowly: the second tap hits whatever has opened by then. */
async function doubleTap(page: Page, target: Locator) {
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
  await tap();
  await page.waitForTimeout(400);
  await tap();
}

test('Amara can roll data into two of her SIMs, and every screen shows the new amounts', async ({
  page,
  operator,
}) => {
  await enterAs('Amara', page, 'Mobile');
  await expect(page.getByTestId('mobile-help-tile')).toBeAttached();
  await expectAccessible(page);
  await button(page, /1\.8GB.*Maya/).click();
  await expect(button(page, 'Manage SIM')).toBeVisible();
  await expectAccessible(page);
  await doubleTap(page, page.getByTestId('roll-data-tile'));

  await expectChosen(page, 'Maya');
  await expectAccessible(page);
  operator.standIn.faults.set('gateway', { when: 'RollDataToPlan', delay: 300 });
  await button(page, 'Roll 1GB to Maya').dblclick();
  await expect(page.getByTestId('success-layout-text')).toContainText('Maya has an extra 1GB');
  await expect(balance(page)).toHaveText('11.5GB');
  await expectAccessible(page);

  await button(page, 'Roll more data').press('Enter');
  await expect(page.locator(':focus')).toHaveText('Which SIM needs more data?');
  await page.getByRole('radio', { name: '...144' }).click();
  await expectChosen(page, '...144');
  await button(page, /^Increase/).click();
  await button(page, 'Roll 2GB to ...144').click();
  await expect(balance(page)).toHaveText('9.5GB');
  const sims = operator.standIn.personas.find('amara')?.mobile.sims;
  expect(sims?.map(({ rolledIn }) => rolledIn)).toEqual([0, 1, 2, 0]);

  await button(page, 'View Stashpot activity').click();
  await expect(page.getByRole('row').nth(1)).toContainText(/-2GB.*9\.5GB/);
  await expectAccessible(page);
  // The last press removes the "View more" button, but the focus stays in the sheet.
  for (const rows of [13, 18, 21]) {
    await button(page, 'View more').press('Enter');
    await expect(page.getByRole('row')).toHaveCount(rows);
  }
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('stashpot-activity-modal')).toHaveCount(0);
  await button(page, /close/i).click();
  await expect(page.getByTestId('stashpot-data-remaining')).toHaveText('9.5GB saved');
  await expect(button(page, /2\.8GB.*Maya/)).toBeVisible();
});

test('the settings of a SIM open the site, and the rewards page also offers to roll data', async ({
  page,
}) => {
  await enterAs('Amara', page, 'Mobile');
  await button(page, /07700900144/).click();
  await button(page, 'Manage SIM').click();
  await expect(page.getByTestId('mobile-settings-modal')).toContainText('07700900144');
  await expectAccessible(page);
  await button(page, 'Manage roaming').click();
  await site(page).getByRole('button', { name: 'Switch roaming on' }).click();
  await expect(site(page).getByText('Roaming is on for 07700900144.')).toBeVisible();

  await page.goto('/app/tab/mobile');
  await button(page, 'See SIM deals').click();
  await expect(site(page).getByRole('heading', { name: 'SIM deals' })).toBeVisible();
  await button(page, /close/i).click();
  await button(page, 'Swap data for rewards').click();
  await expect(page.getByTestId('data-remaining-text')).toHaveText('12.5GB Saved');
  await expectAccessible(page);
  await button(page, /Rather have the data/).click();
  await expectChosen(page, 'Amara');
  await button(page, /close/i).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('Carys can buy and activate a SIM, and then sees it in the Mobile tab', async ({ page }) => {
  await enterAs('Carys', page, 'Mobile');
  await expect(button(page, 'See the deal')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'See the deal').click();
  await site(page).getByRole('button', { name: 'Continue' }).click();
  await site(page).getByRole('button', { name: 'Place order' }).click();
  await expect(site(page).getByText('Thanks, your order is in')).toBeVisible();
  await button(page, /close/i).click();

  await button(page, 'Activate 50GB SIM').click();
  await site(page).getByRole('button', { name: 'Activate now' }).click();
  await expect(site(page).getByText('Your SIM is active')).toBeVisible();
  await button(page, /close/i).click();
  await expect(button(page, /50GB left of 50GB/)).toBeVisible();
});

test.describe(() => {
  test.use(laptop);

  test('a link opens the screen to roll data, where a mouse or keyboard can choose the SIM', async ({
    page,
  }) => {
    await enterAs('Amara', page);
    await page.goto('/app/mobile/stashpot');
    await expectChosen(page, 'Amara');

    await dragByMouse(chosenSim(page), { x: -130 });
    await expectChosen(page, '...144');
    await chosenSim(page).hover();
    await page.mouse.wheel(-120, 0);
    await expectChosen(page, 'Maya');
    await chosenSim(page).press('ArrowLeft');
    await expectChosen(page, 'Amara');
  });
});
