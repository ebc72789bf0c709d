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
