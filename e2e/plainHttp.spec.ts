import { expect, test } from './fixtures';
import { enterAs } from './signInAs';

// Over plain HTTP, browsers offer encryption, locks and service workers only to "localhost". A phone
// in the same network opens the app by another name.
test.use({
  baseURL: async ({ operator }, use) => use(operator.origin.replace('localhost', 'computer.test')),
});

test('a phone can use the app over plain HTTP, and stores no unencrypted tokens', async ({
  page,
  operator: { standIn },
}) => {
  await enterAs('Amara', page);
  expect(await page.evaluate(() => isSecureContext)).toBe(false);
  for (const tab of await page.getByRole('tab').all()) {
    await tab.click();
    await expect(page.getByTestId('loading-animation-screen')).toHaveCount(0);
  }
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('accessToken');

  standIn.sessions.expireAccessTokens();
  await page.reload();
  await expect(page.getByTestId('oauth2-login-screen')).toBeVisible();
  await enterAs('Amara', page);
});
