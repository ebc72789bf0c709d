import type { Page } from '@playwright/test';
import { defaultGranularMaintenanceConfig } from '../src/config/remote/documents/granularMaintenance';
import { comeBackLater } from './comeBackLater';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs } from './signInAs';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

test.beforeEach(({ page }) => page.clock.install());

test('returning to the app shows a blocking screen, and an upgrade outranks the others', async ({
  page,
  operator: { standIn },
}) => {
  await enterAs('Amara', page);

  standIn.remoteConfig.set({
    listen_to_traffic_management_service: true,
    enable_traffic_management_service_restricted_mode: true,
  });
  await comeBackLater(page);
  await expect(heading(page, 'It’s rush hour')).toBeVisible();

  standIn.faults.set('content', { status: 503 });
  standIn.remoteConfig.set({ show_maintenance_mode: true });
  await comeBackLater(page);
  await expect(heading(page, 'Maintenance Mode')).toBeVisible();

  standIn.remoteConfig.set({ force_upgrade_v3: '99.0.0' });
  await comeBackLater(page);
  await expect(heading(page, "It's time to update")).toBeVisible();
  await expectAccessible(page);

  standIn.remoteConfig.clear();
  standIn.faults.clear();
  await page.clock.fastForward(31_000);
  await page.getByRole('button', { name: 'Update now' }).click();
  await expect(page.getByTestId('home-navbar-tab')).toBeVisible();
});

test('the waiting time continues after a reload, and then the customer can sign in', async ({
  page,
  operator,
}) => {
  const queue = { enabled: true, waitTimeMins: 10, exemptTimeMins: 15, message: 'Nearly there' };
  operator.standIn.remoteConfig.set({ waiting_room: JSON.stringify(queue) });
  await page.goto('/');
  await expect(page.getByText('Please return in 9 minutes')).toBeVisible();
  await expectAccessible(page);

  await page.clock.fastForward('06:00');
  await page.reload();
  await expect(page.getByText('Please return in 3 minutes')).toBeVisible();

  await page.clock.fastForward('04:00');
  await expect(page.getByTestId('oauth2-login-screen')).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('oauth2-login-screen')).toBeVisible();
});

test('the waiting room waits until the customer has finished a payment', async ({
  page,
  operator,
}) => {
  await enterAs('Carys', page);
  await page.goto('/bill/pay');
  const payment = page.frameLocator('iframe');
  await payment.getByText('Straight from your bank').click();

  const queue = { enabled: true, waitTimeMins: 10, exemptTimeMins: 15, message: 'Nearly there' };
  operator.standIn.remoteConfig.set({ waiting_room: JSON.stringify(queue) });
  // Carys approves the payment in her bank's app.
  const settings = page.waitForResponse(/remote-config/);
  await comeBackLater(page);
  await (await settings).finished();
  await page.clock.fastForward(60_000);
  await expect(payment.getByLabel('Straight from your bank')).toBeChecked();

  await page.getByRole('button', { name: 'Close' }).click();
  await expect(heading(page, 'Nearly there')).toBeVisible();
});

test('a hub under maintenance shows a message, and the other hubs keep their screens', async ({
  page,
  operator,
}) => {
  // The hero about Orvo Cinema opens a screen within Home.
  const locationContents = { homeScreenHero: 'cinema_season' };
  Object.assign(operator.standIn.personas.find('carys') ?? {}, { locationContents });
  await enterAs('Carys', page, 'TV');
  await page.getByRole('tab', { name: /^Home/ }).click();
  await page.getByRole('button', { name: 'See what’s showing' }).click();
  await expect(heading(page, 'Orvo Cinema')).toBeVisible();

  const tv = {
    maintenanceModeEnabled: true,
    title: 'TV',
    message: 'We are retuning this tab. Your TV is not affected.',
    ctas: [{ text: 'Get help', url: '/help' }],
  };
  operator.standIn.remoteConfig.set({
    granular_maintenance_mode: JSON.stringify({ ...defaultGranularMaintenanceConfig, tv }),
  });
  await comeBackLater(page);
  await page.getByRole('tab', { name: 'TV' }).click();
  await expect(page.getByText(tv.message)).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Get help' }).click();
  await expect(page.frameLocator('iframe').getByText('Hello, Carys')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('tab', { name: /^Home/ }).click();
  await expect(heading(page, 'Orvo Cinema')).toBeVisible();
});
