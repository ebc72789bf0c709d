import { expect, test } from './fixtures';
import { recorded } from './recorded';
import { answerConsent, enterAs, openSignInPage } from './signInAs';

test('a link opens its screen above the tabs, even if the customer has to sign in first', async ({
  page,
  operator,
}) => {
  const heading = (name: string) => page.getByRole('heading', { name });
  const openTab = page.getByRole('tab', { selected: true });

  await page.goto('/app/article?id=better-wifi');
  await answerConsent(page);
  await (await openSignInPage(page)).getByRole('button', { name: 'Amara' }).click();
  await expect(page.getByText('Give your hub some air')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(openTab).toHaveText('Home');
  await expect(page).toHaveURL('/app/tab/home');

  await page.goto('/help?title=Help%20%26%20support&adobe_mc=secret-visitor');
  await expect(heading('Help & support')).toBeVisible();
  await expect(page.frameLocator('iframe').getByText('Hello, Amara')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(openTab).toHaveText('Home');

  const told = JSON.stringify([await recorded(page, 'analytics'), operator.standIn.logs.list()]);
  expect(told).toContain('"trafficSource":"Deeplink"');
  expect(told).toContain('adobe_mc=ADOBE_MC');
  expect(told).not.toContain('secret-visitor');
});

test('“Back” returns to Home from a tab that a page above the tabs has opened', async ({
  page,
}) => {
  await enterAs('Amara', page);
  await page.getByRole('button', { name: 'Show me around' }).first().press('Enter');
  await page
    .getByRole('button', { name: /^Rewards/ })
    .last()
    .press('Enter');
  await expect(page).toHaveURL('/app/tab/vip');
  await page.goBack();
  await expect(page).toHaveURL('/app/tab/home');
});

test('a sheet that “Back” has closed does not open again', async ({ page }) => {
  await enterAs('Amara', page, 'Mobile');
  await page.getByRole('button', { name: 'Roll data to a SIM' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('link', { name: 'account' }).click();
  await expect(page).toHaveURL('/app/myaccount');
  await page.goBack();
  await expect(page).toHaveURL('/app/tab/mobile');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('remote settings can redirect a link, or exclude it from the app', async ({
  page,
  operator,
}) => {
  const openTab = page.getByRole('tab', { selected: true });
  operator.standIn.remoteConfig.set({
    deeplink_redirects: [{ pathOrigin: '/telly', targetPath: '/app/tab/tv' }],
    deeplink_url_exceptions: { mobile: '/app/tab/mobile' },
  });
  await enterAs('Amara', page);

  await page.goto('/telly');
  await expect(openTab).toHaveText('TV');
  await page.goto('/app/tab/mobile');
  await expect(openTab).toHaveText('Home');
  await page.goto('/branch-link?$deeplink_path=app/tab/vip');
  await expect(openTab).toHaveText('VIP');
});
