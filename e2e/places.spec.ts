import { expect, moving, test } from './fixtures';
import { enterAs, signInAs } from './signInAs';

test.use(moving);

test('addresses, page titles and the browser’s Back button work as on any web site', async ({
  page,
  operator,
}) => {
  operator.standIn.remoteConfig.set({ feature_flag_enable_smart_home_tab_bar: false });
  const tab = (name: string) => page.getByRole('tab', { name });
  const openTab = page.getByRole('tab', { selected: true });

  await signInAs('Amara', page);
  await expect(openTab).toHaveText('Home');
  await page.goto('/app/tab/protect');
  await expect(openTab).toHaveText('Protect');

  await tab('Mobile').click();
  await tab('TV').press('Space');
  await page.goBack();
  await expect(openTab).toHaveText('Mobile');
  await expect(page).toHaveURL('/app/tab/mobile');

  await page.getByRole('link', { name: 'account' }).press('Enter');
  await expect(page).toHaveTitle('My Profile · My Orvo');
  await page.reload();
  await expect(page.getByText('My Profile')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(openTab).toHaveText('Home');
});

test('Back closes a screen that was opened in another tab before it returns to the first tab', async ({
  page,
}) => {
  const openTab = page.getByRole('tab', { selected: true });
  // Firefox takes about this long to go back.
  await page.addInitScript(() => {
    const go = history.go.bind(history);
    history.go = (delta) => void setTimeout(() => go(delta), 100);
  });
  const loading = page.waitForResponse(/BroadbandNavigator/);
  await enterAs('Amara', page);
  await loading;
  await page.getByText('Product Settings').click();
  await page.getByRole('button', { name: 'Your Ample Hub' }).click();
  await expect(openTab).toHaveText('Broadband');
  await expect(page.getByRole('button', { name: 'Back to previous' })).toBeVisible();

  await page.goBack();
  await expect(page.getByRole('button', { name: 'Back to previous' })).toBeHidden();
  await expect(openTab).toHaveText('Broadband');
  await page.goBack();
  await expect(openTab).toHaveText('Home');
});

test('Back returns to the previous tab, and keeps a web page open that was half-completed', async ({
  page,
}) => {
  const openTab = page.getByRole('tab', { selected: true });
  const site = page.frameLocator('iframe');
  const choice = site.getByRole('radio', { name: '50GB SIM plan' });
  // `page.goBack` would wait for the app itself to load.
  const goBack = () => page.evaluate(() => history.back());
  const visitTV = async () => {
    await page.getByRole('tab', { name: 'TV' }).click();
    await expect(page).toHaveURL('/app/tab/tv');
    await page.getByRole('tab', { name: 'Mobile' }).click();
    await expect(page).toHaveURL('/app/tab/mobile');
  };
  await enterAs('Amara', page, 'Mobile');
  await page.getByRole('button', { name: 'See SIM deals' }).click();
  await choice.check();
  await visitTV();

  await goBack();
  await expect(openTab).toHaveText('TV');
  await goBack();
  await expect(openTab).toHaveText('Mobile');
  await expect(choice).toBeChecked();

  await visitTV();
  await site.getByRole('button', { name: 'Continue' }).click();
  await expect(site.getByRole('heading', { name: 'Check your order' })).toBeVisible();
  await goBack();
  await expect(choice).toBeVisible();
  await expect(openTab).toHaveText('Mobile');
});

test('toasts stay above the tab bar after a reload and a press on Back', async ({ page }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const openTab = page.getByRole('tab', { selected: true });
  await enterAs('Amara', page, 'Mobile');
  await expect(page).toHaveURL('/app/tab/mobile');
  await page.reload();
  await expect(openTab).toHaveText('Mobile');
  await page.goBack();
  await expect(openTab).toHaveText('Home');

  await page.getByRole('tab', { name: 'Broadband' }).click();
  await button(/My\sdevices/).click();
  await button(/^Living room TV/).press('Enter');
  await button('Wake up').press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Device woken up')).toBeVisible();
  await expect(page.getByTestId('toast-place')).not.toHaveCSS('padding-bottom', '0px');
});

test('the keyboard and screen readers only reach the screen that is open', async ({ page }) => {
  const place = page.getByRole('main').getByRole('heading', { level: 1 });
  const signOut = page.getByRole('button', { name: 'Sign out' });

  await signInAs('Amara', page);
  await page.getByRole('tab', { name: 'TV' }).click();
  await expect(place).toHaveText('TV');
  await expect(page.getByTestId('account-management-button').locator('visible=true')).toHaveCount(
    1,
  );

  await page.getByRole('link', { name: 'account' }).click();
  await signOut.click();
  await page.keyboard.press('Escape');
  await expect(signOut).toBeFocused();
  await expect(place).toHaveText('My Profile');
});

test('a profile that fails to load can be retried', async ({ page, operator }) => {
  operator.standIn.faults.set('gateway', { status: 500, when: 'UserProfile' });
  await signInAs('Amara', page);
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();

  operator.standIn.faults.clear();
  await retry.click();
  await expect(page.getByRole('tab')).toHaveCount(6);
});

test('the focus moves into a modal, and returns when it closes', async ({ page }) => {
  await enterAs('Amara', page);
  const account = page.getByRole('link', { name: 'account' });
  await account.press('Enter');
  await expect(page.locator(':focus')).toContainText('My Profile');

  await page.keyboard.press('Escape');
  await expect(account).toBeFocused();
});

test('an empty profile does not make an Irish customer British', async ({ page, operator }) => {
  const body = { data: { me: null } };
  operator.standIn.faults.set('gateway', { status: 200, body, when: 'UserProfile' });
  await enterAs('Niamh', page);
  await expect(page.getByRole('tab')).toHaveCount(5);
});
