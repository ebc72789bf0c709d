import { asksFor } from './asksFor';
import { expect, test } from './fixtures';
import { enterAs, signInAs } from './signInAs';

test('the tabs open even if the home Wi-Fi platform does not respond', async ({
  page,
  operator,
}) => {
  operator.standIn.faults.set('gateway', { delay: 15_000, when: 'corvActivated' });
  const asking = page.waitForRequest(asksFor('corvActivated'));

  await signInAs('Amara', page);
  await asking;
  await expect(page.getByTestId('loading-animation-screen')).toBeVisible();
  await expect(page.getByTestId('home-navbar-tab')).toBeVisible({ timeout: 7000 });
});

test('refreshing the Broadband tab loads what failed to load when the app started', async ({
  page,
  operator,
}) => {
  operator.standIn.faults.set('gateway', { status: 500, when: 'corvActivated' });
  await enterAs('Amara', page, 'Broadband');
  await expect(page.getByText(/Bill total: £/)).toBeVisible();
  await expect(page.getByTestId('profile-cell')).toHaveCount(0);

  operator.standIn.faults.clear();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByTestId('profile-cell')).toHaveCount(3);
});

test('the next start uses cached responses and does not wait for the home Wi-Fi platform', async ({
  page,
  operator,
}) => {
  await enterAs('Amara', page);
  await page.waitForFunction(() =>
    localStorage.getItem('KOVA_OFFLINE_CACHE')?.includes('corvActivated'),
  );
  operator.standIn.faults.set('gateway', { delay: 15_000, when: 'CheckHubInPortfolio' });

  await page.reload();
  await expect(page.getByTestId('home-navbar-tab')).toBeVisible({ timeout: 4000 });
});
