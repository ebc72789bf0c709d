import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs } from './signInAs';

test('the app suggests an update only once', async ({ page, operator }) => {
  operator.standIn.remoteConfig.set({
    one_time_highlight: { home: ['suggestedUpgrade'] },
    suggest_app_update: true,
    feature_flag_enable_automatic_update_prompt: true,
    minimum_accepted_version: '999.0.0',
  });
  await enterAs('Amara', page);
  const sheet = page.getByRole('dialog', { name: 'A new version is here' });
  await expect(sheet).toBeVisible();
  await expectAccessible(page);
  await sheet.getByRole('button', { name: 'Not now' }).click();
  await expect(sheet).toHaveCount(0);

  await page.reload();
  await page.getByTestId('vip-tile').click();
  await expect(sheet).toHaveCount(0);
});

test('a highlight opens slides that explain the feature, and both close together', async ({
  page,
  operator,
}) => {
  operator.standIn.remoteConfig.set({ one_time_highlight: { broadband: ['renameDevice'] } });
  await enterAs('Amara', page, 'Broadband');
  const sheet = page.getByRole('dialog', { name: 'Name your devices' });
  await sheet.getByRole('button', { name: 'Show me how' }).click();
  await expect(page.getByText('Pick a device')).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Got it' }).click();
  await expect(page.getByRole('button', { name: 'My devices' })).toBeVisible();
  await expect(sheet).toHaveCount(0);
});

test('a press counts even if the picture under it finishes loading meanwhile', async ({ page }) => {
  await page.clock.install();
  await enterAs('Amara', page);
  // The pictures of the guide wait until the mouse button is down.
  let showPictures = () => {};
  const isPressed = new Promise<void>((resolve) => {
    showPictures = resolve;
  });
  await page.route(/pictures/, (route) => isPressed.then(() => route.continue()));
  await page.getByRole('button', { name: 'Show me around' }).click();
  const preview = page.getByTestId(/grid-tile.*-blur-hash$/);
  const tile = page.getByRole('button', { name: 'Your bill' });
  await expect(preview.first()).toBeAttached();
  await tile.hover();

  // Time stands still, because a press that is held for too long does nothing.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  await page.mouse.down();
  showPictures();
  await expect(preview).toHaveCount(0);
  await page.mouse.up();
  await page.clock.resume();
  await expect(page.frameLocator('iframe').getByText('Total this month')).toBeVisible();
});
