import type { Page } from '@playwright/test';
import { arrangeHome } from '../stand-in/homeWifi/arrangeHome';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs, openSignInPage } from './signInAs';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await button(page, name).last().click();
}

test('the arrow keys work in the installation guide, and its last steps are available offline', async ({
  page,
  context,
  operator,
}) => {
  // Uninsured customers see an insurance offer before the Broadband tab.
  Object.assign(operator.standIn.personas.find('isla') ?? {}, { isInsured: true });
  await enterAs('Isla', page);
  await page.goto('/app/broadband/setup/hub');
  await press(page, 'Get started', 'Got it', 'Okay, got it');

  await page.getByRole('radio', { name: 'One port' }).press('ArrowLeft');
  await expect(page.getByRole('radio', { name: 'Two ports, side by side' })).toBeChecked();
  await expectAccessible(page);
  await press(page, 'Next');
  await page.getByTestId('contents-pack-continue-button').press('Enter');
  await page.getByRole('radio', { name: 'No' }).press('ArrowRight');
  const pictures = [/hubLight/, /hubStarting/, /looseCable/].map((url) =>
    page.waitForResponse(url),
  );
  await press(page, 'Next');
  await expect(page.getByRole('img', { name: /socket’s left port/ })).toBeVisible();
  await expectAccessible(page);

  await Promise.all(pictures);
  await context.setOffline(true);
  for (const step of ['2. Plug in the power', '3. Connect your phone', '4. Watch the light']) {
    await press(page, 'Next');
    await expect(page.getByRole('progressbar', { name: step })).toBeVisible();
  }
  await press(page, 'Next');
  await expect(page.getByRole('heading', { name: 'Setting up your hub' })).toBeVisible();
  await expect(page.getByTestId('hub-activation-spinner').last()).toHaveCSS(
    'transform',
    'matrix(1, 0, 0, 1, 0, 0)',
  );
  await context.setOffline(false);

  await page.getByTestId('close-modal-button').last().press('Enter');
  await press(page, 'Leave');
  await expect(page.getByTestId('hub-activating-tile')).toBeVisible();
  await expect(page.getByTestId('hub-onboarding-entry-tile')).toHaveCount(0);
});

test.describe('a pod', () => {
  test.beforeEach(({ page }) => page.clock.install());

  async function openPod(page: Page, name: RegExp) {
    await enterAs('Amara', page, 'Broadband');
    await press(page, /My\sdevices/i, name);
  }

  /** Brings the Wi-Fi pod online during the search, and waits until the app has found the pod. */
  async function searchUntil(page: Page, heading: string, plugIn: () => void) {
    await expect(page.getByRole('heading', { name: 'Looking for your pod' })).toBeVisible();
    await expectAccessible(page);
    plugIn();
    await page.clock.fastForward(31_000);
    await expect(page.getByRole('heading', { name: heading })).toBeFocused();
  }

  test('can be registered, connected and named, and then appears among the devices', async ({
    page,
    operator,
  }) => {
    const home = operator.standIn.personas.find('amara')?.home;
    await openPod(page, /^AS71A20E93/);
    await press(page, 'Connect this pod', 'Next', 'Done');
    await expect(page.getByText('We haven’t found your pod yet')).toBeVisible();
    await press(page, 'Use the serial number');
    await page.getByRole('radio', { name: 'AS71A20E93' }).click();
    await expectAccessible(page);
    await press(page, 'Register pod', 'Find my pod');

    await searchUntil(page, 'Your pod is online', () =>
      arrangeHome(home, { pods: { AS71A20E93: 'ONLINE' } }),
    );
    await press(page, /^AS71A20E93/);
    await page.getByRole('textbox', { name: 'Pod name' }).fill('Loft');
    await press(page, 'Save', 'Finish');

    await expect(page.getByRole('heading', { name: 'Loft' })).toBeVisible();
    await press(page, 'Back to previous');
    await expect(button(page, /^Loft.*Online/)).toBeVisible();
  });

  test('that was offline can be reconnected, and its page is up to date', async ({
    page,
    operator,
  }) => {
    const home = operator.standIn.personas.find('amara')?.home;
    await openPod(page, /^Garden room/);
    await press(page, 'Reconnect this pod', 'Next', 'Done');
    await searchUntil(page, 'Your pod is online and ready', () =>
      arrangeHome(home, { pods: { 'Garden room': 'ONLINE' } }),
    );
    await press(page, 'Finish');
    await expect(page.getByText('Where to put your pod')).toBeVisible();
  });

  test('can be set up from a link, even if the session has ended', async ({
    page,
    operator: { standIn },
  }) => {
    arrangeHome(standIn.personas.find('amara')?.home, { pods: { 'Garden room': 'ONLINE' } });
    await enterAs('Amara', page);
    const body = { error: 'invalid_grant' };
    standIn.faults.set('identity', { status: 400, body, when: 'grant_type=refresh_token' });
    standIn.sessions.expireAccessTokens();
    await page.goto('/extendersetup');
    await expect(page.getByText('Set up your pod')).toBeVisible();
    await page.getByRole('dialog').getByRole('button', { name: 'Sign in' }).click();
    standIn.faults.clear();
    await (await openSignInPage(page)).getByRole('button', { name: 'Amara' }).click();
    await press(page, 'Get started', 'Next', 'Done', 'Keep these names', 'Finish');
    await expect(button(page, 'Search for a device')).toBeVisible();
    await expect(page.getByText('Set up your pod')).toHaveCount(0);
  });
});
