import { expect, test } from './fixtures';
import { enterAs } from './signInAs';

const small = 'position: absolute; z-index: 0; top: 300px; width: 20px; height: 20px';

test('a press near small buttons activates the nearest, but none beneath a sheet', async ({
  page,
}) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Accept all' })).toBeVisible();
  await page.evaluate((style) => {
    const sheet = 'position: fixed; z-index: 9; inset: 0; background: white';
    document.body.innerHTML = `<main style="${sheet}">
      <div role="button" style="${style}; left: 100px">One</div>
      <div role="button" style="${style}; left: 124px">Two</div>
      <p style="${style}; left: 148px; width: 200px">A text beside them</p>
      <output></output>
    </main>`;
    for (const button of document.querySelectorAll('[role=button]')) {
      button.addEventListener('click', () => {
        document.querySelector('output')?.append(button.textContent ?? '');
      });
    }
  }, small);
  const pressed = page.locator('output');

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

test('a slow touch presses a tab, unless the finger scrolls', async ({ page }) => {
  await enterAs('Amara', page, 'Broadband');
  const chromium = await page.context().newCDPSession(page);
  // Unlike Playwright's own touches, these open a menu after half a second and then send no click, as
  // in a phone's browser.
  await chromium.send('Emulation.setEmitTouchEventsForMouse', { enabled: true });
  async function touch(name: string, distance: number) {
    const box = await page.getByRole('tab', { name }).boundingBox();
    if (!box) throw new Error(`No tab "${name}"`);
    const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
    const send = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', moved = 0) =>
      // Chromium never confirms these events.
      void chromium
        .send('Input.dispatchMouseEvent', { type, x, y: y - moved, button: 'left', clickCount: 1 })
        .catch(() => {});
    send('mousePressed');
    await page.waitForTimeout(1000);
    if (distance) send('mouseMoved', distance);
    send('mouseReleased', distance);
  }
  await touch('TV', 100);
  await touch('Mobile', 0);
  await expect(page.getByRole('tab', { name: 'Mobile', selected: true })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Broadband', selected: true })).toBeVisible();
});
