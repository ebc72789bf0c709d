import { expect, laptop, test } from './fixtures';
import { enterAs } from './signInAs';

test.use(laptop);

for (const key of ['Enter', 'Space']) {
  test(`${key} opens every tab, and selects segments and radio buttons`, async ({ page }) => {
    await enterAs('Amara', page);
    const tabs = await page.getByRole('tab', { name: /, \d of 6$/ }).all();
    await tabs[0]?.focus();
    for (const tab of tabs.slice(1)) {
      await page.keyboard.press('Tab');
      await page.keyboard.press(key);
      await expect(tab).toHaveAttribute('aria-selected', 'true');
    }

    const press = (name: string | RegExp) => page.getByRole('button', { name }).press(key);
    await page.getByRole('tab', { name: /^Broadband/ }).press(key);
    await press(/^Amara \d devices? connected/);
    await press('Pause all devices');
    const halfAnHour = page.getByRole('radio', { name: '30 Minutes' });
    await halfAnHour.press(key);
    await expect(halfAnHour).toBeChecked();

    await page.goto('/app/tab/broadband');
    await press(/My\sdevices/i);
    const offline = page.getByRole('tab', { name: /^Offline/ });
    await offline.press(key);
    await expect(offline).toHaveAttribute('aria-selected', 'true');
  });
}

test('the keyboard cannot edit a form that is being saved, but can leave it', async ({
  page,
  operator,
}) => {
  const { faults, personas } = operator.standIn;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await enterAs('Amara', page, 'Broadband');
  await page.getByRole('button', { name: /^WiFi\ssettings/ }).press('Enter');
  await button('Change name and password').press('Enter');
  const password = page.getByLabel('Enter password');
  await password.fill('Plum-Lantern-82');
  faults.set('gateway', { when: 'EditWiFiSsidPassword', delay: 8000 });
  await button('Save changes').press('Enter');
  await button('Continue').press('Enter');

  await expect(page.getByRole('status', { name: 'Saving changes' })).toBeFocused();
  for (const name of ['Close content', 'Back to previous']) {
    await page.keyboard.press('Shift+Tab');
    await page.keyboard.type('x');
    await expect(button(name)).toBeFocused();
  }
  await page.keyboard.press('Escape');
  await button('Yes').press('Enter');
  await expect(button('Change name and password')).toBeFocused();
  await expect(page.getByText('Changes saved successfully')).toBeInViewport({ timeout: 15_000 });
  const saved = personas.find('amara')?.home?.bands.map((band) => band.password);
  expect(new Set(saved)).toEqual(new Set(['Plum-Lantern-82']));
});
