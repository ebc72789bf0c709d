import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { openAdvancedWifi } from './openAdvancedWifi';
import { enterAs } from './signInAs';

const small = 'position: absolute; z-index: 0; top: 300px; width: 20px; height: 20px';

/** Replaces the page with two small buttons, a text and what follows. Returns the pressed buttons' texts. */
async function showSmallButtons(page: Page, more = '') {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Accept all' })).toBeVisible();
  await page.evaluate(
    ([style, others]) => {
      const sheet = 'position: fixed; z-index: 9; inset: 0; background: white';
      document.body.innerHTML = `<main style="${sheet}">
        <div role="button" style="${style}; left: 100px">One</div>
        <div role="button" style="${style}; left: 124px">Two</div>
        <p style="${style}; left: 148px; width: 200px">A text beside them</p>
        ${others}
        <output></output>
      </main>`;
      for (const button of document.querySelectorAll('[role=button], button')) {
        button.addEventListener('click', () => {
          document.querySelector('output')?.append(button.textContent ?? '');
        });
      }
    },
    [small, more],
  );
  return page.locator('output');
}

/**
 * Returns a function that touches a place for a second. Unlike Playwright's own touches, these open a
 * menu after half a second and then send no click, as in a phone's browser.
 */
async function touchSlowly(page: Page) {
  const chromium = await page.context().newCDPSession(page);
  await chromium.send('Emulation.setEmitTouchEventsForMouse', { enabled: true });
  return async (x: number, y: number, distance = 0) => {
    const send = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', moved = 0) =>
      // Chromium never confirms these events.
      void chromium
        .send('Input.dispatchMouseEvent', { type, x, y: y - moved, button: 'left', clickCount: 1 })
        .catch(() => {});
    send('mousePressed');
    await page.waitForTimeout(1000);
    if (distance) send('mouseMoved', distance);
    send('mouseReleased', distance);
  };
}

test('a press near small buttons activates the nearest, but none beneath a sheet', async ({
  page,
}) => {
  const pressed = await showSmallButtons(page);

  // The touch areas of the two buttons overlap from 110 to 134. In that range, the second button is
  // on top.
  await page.mouse.click(118, 310);
  await page.mouse.click(121, 290);
  await page.mouse.click(123, 290);
  await expect(pressed).toHaveText('OneOneTwo');
  await page.mouse.click(152, 310);
  await expect(pressed).toHaveText('OneOneTwoTwo');
  await page.mouse.click(180, 310);
  await page.mouse.click(110, 340);

  await page.evaluate((style) => {
    const sheet = document.createElement('div');
    sheet.role = 'dialog';
    sheet.style.cssText = 'position: fixed; z-index: 10; inset: 0; background: #0008';
    sheet.innerHTML = `<div role="button" style="${style}; left: 140px">Three</div>`;
    document.body.append(sheet);
  }, small);
  await page.mouse.click(131, 310);
  await page.mouse.click(110, 295);
  await expect(pressed).toHaveText('OneOneTwoTwo');
});

async function findCentre(element: Locator) {
  await element.scrollIntoViewIfNeeded();
  const box = await element.boundingBox();
  if (!box) throw new Error(`${element} is not visible`);
  return [box.x + box.width / 2, box.y + box.height / 2] as const;
}

test('a slow touch presses a tab, unless the finger scrolls', async ({ page }) => {
  await enterAs('Amara', page, 'Broadband');
  const touch = await touchSlowly(page);
  const touchTab = async (name: string, distance: number) =>
    touch(...(await findCentre(page.getByRole('tab', { name }))), distance);
  await touchTab('TV', 100);
  await touchTab('Mobile', 0);
  await expect(page.getByRole('tab', { name: 'Mobile', selected: true })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Broadband', selected: true })).toBeVisible();
});

test('a slow touch presses the nearest of two small buttons, and an alert’s button', async ({
  page,
}) => {
  const alert = '<dialog open style="top: 400px"><button>OK</button></dialog>';
  const pressed = await showSmallButtons(page, alert);
  const touch = await touchSlowly(page);
  await touch(118, 310);
  await expect(pressed).toHaveText('One');
  await touch(...(await findCentre(page.getByRole('button', { name: 'OK' }))));
  await expect(pressed).toHaveText('OneOK');
});

test('a slow touch does not press a button that has moved under the finger', async ({ page }) => {
  const pressed = await showSmallButtons(page);
  const touch = await touchSlowly(page);
  const touching = touch(110, 310);
  await page.waitForTimeout(200);
  await page.getByRole('button', { name: 'Two' }).evaluate((two) => {
    two.style.left = '100px';
  });
  await touching;
  await expect(pressed).toHaveText('One');
});

test('a slow touch selects a device by its name', async ({ page }) => {
  await enterAs('Amara', page, 'Broadband');
  await page.getByRole('button', { name: /^Tobi/ }).click();
  await page.getByRole('button', { name: 'Manage profile devices' }).click();
  const phone = page.getByRole('checkbox', { name: 'Amara’s phone' });
  await expect(phone).not.toBeChecked();
  const touch = await touchSlowly(page);
  await touch(...(await findCentre(page.getByText('Amara’s phone'))));
  await expect(phone).toBeChecked();
});

test('slow touches choose an item in a dropdown', async ({ page }) => {
  await openAdvancedWifi('Niamh', page);
  await page.getByRole('button', { name: 'Port forwarding' }).click();
  await page.getByRole('button', { name: 'Set up a port forward' }).click();
  const devices = page.getByRole('combobox', { name: 'Choose a device' });
  await expect(devices).toBeVisible();
  const touch = await touchSlowly(page);
  await touch(...(await findCentre(devices)));
  const laptop = page.getByRole('option', { name: 'Niamh’s laptop' });
  await touch(...(await findCentre(laptop)));
  await expect(laptop).toHaveCount(0);
  await expect(devices).toContainText('Niamh’s laptop');
});

test('a trembling mouse presses a button instead of dragging its picture', async ({ page }) => {
  const picture = '<img alt="" width="40" height="40" src="/favicon.ico">';
  const pressed = await showSmallButtons(
    page,
    `<div role="button" style="position: absolute; top: 100px; left: 100px">${picture}Card</div>`,
  );
  await page.mouse.move(115, 120);
  await page.mouse.down();
  await page.mouse.move(123, 121, { steps: 4 });
  await page.mouse.up();
  await expect(pressed).toHaveText('Card');
});
