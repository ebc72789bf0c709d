import type { Page } from '@playwright/test';
import type { StandIn } from '../stand-in/createStandIn';
import { type Arrangement, arrangeHome } from '../stand-in/homeWifi/arrangeHome';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { recorded } from './recorded';
import { enterAs } from './signInAs';
import { simulatePhone } from './simulatePhone';

// Every test has to complete the whole set-up guide before it reaches the part that it checks.
test.slow();
test.beforeEach(({ page }) => page.clock.install());

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().press('Enter');

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

const arrange = (standIn: StandIn, day: Arrangement) =>
  arrangeHome(standIn.personas.find('isla')?.home, day);

/** Completes Isla's guide, from its first step until the app waits for the hub. */
async function followGuide(page: Page) {
  await press(page, 'Okay, got it');
  await page.getByRole('radio', { name: 'One port' }).click();
  await press(page, 'Next');
  await press(page, 'Next');
  await page.getByRole('radio', { name: 'Yes' }).click();
  for (let step = 0; step < 5; step += 1) await press(page, 'Next');
  await expect(heading(page, 'Setting up your hub')).toBeVisible();
}

async function plugIn(page: Page, standIn: StandIn, { isInsured = true } = {}) {
  // Uninsured customers see an insurance offer before the Broadband tab.
  Object.assign(standIn.personas.find('isla') ?? {}, { isInsured });
  arrange(standIn, { isActivated: false });
  await enterAs('Isla', page, 'Broadband');
  await page.getByTestId('hub-onboarding-entry-tile').click();
  await press(page, 'Get started');
  await press(page, 'Got it');
  await followGuide(page);
}

async function comeOnline(page: Page, standIn: StandIn, devices: Arrangement['devices']) {
  arrange(standIn, { isActivated: true, status: 'ONLINE', devices });
  await page.clock.fastForward('01:01');
}

async function createProfile(page: Page) {
  await page.getByLabel('Profile name').fill('Finn');
  await press(page, 'Next');
  await press(page, 'Add devices later');
}

test('the guide leads Isla from plugging in her hub to a home that is online', async ({
  page,
  operator,
}) => {
  await plugIn(page, operator.standIn, { isInsured: false });
  await expectAccessible(page);
  await comeOnline(page, operator.standIn, { Phone: 'ONLINE', Laptop: 'ONLINE' });
  await expect(heading(page, 'Your hub is online')).toBeFocused();

  await press(page, 'Connect to WiFi');
  await press(page, 'I’m connected');
  await press(page, 'Computer or laptop');
  await expect(heading(page, 'Connect your devices')).toBeHidden();
  await press(page, 'Back to previous');
  await expectAccessible(page);
  await press(page, 'Next');
  await press(page, 'Switch it on');
  await press(page, 'Next');
  await press(page, 'Create your first profile');
  await createProfile(page);
  await press(page, 'Go to Broadband');
  await expect(heading(page, 'Protect your home')).toBeVisible();
  await expect(page.getByTestId('broadband-navbar-tab')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Skip to Broadband');

  await expect(page.getByTestId('profile-cell')).toHaveCount(1);
  await expect(page.getByTestId(/hub-onboarding-entry-tile|feature-onboarding-tile/)).toHaveCount(
    0,
  );
  await page.goto('/app/broadband/setup/getting-started');
  await expect(heading(page, 'You’re all set up')).toBeVisible();
});

test('a customer who leaves the guide early can finish with the tile and the checklist', async ({
  page,
  operator,
}) => {
  await plugIn(page, operator.standIn);
  await page.keyboard.press('Escape');
  await press(page, 'Leave');
  await expect(page.getByTestId('hub-activating-tile')).toBeVisible();
  await comeOnline(page, operator.standIn, { Phone: 'ONLINE' });

  await press(page, /Your hub is online/);
  await press(page, 'I’m already connected');
  await expect(heading(page, 'Connect your devices')).toBeVisible();
  await page.getByTestId('close-modal-button').last().click();
  await press(page, 'Finish later');
  await expect(page.getByText('1/4 steps done')).toBeVisible();
  await press(page, 'Carry on');

  await press(page, /Connect TVs/);
  arrange(operator.standIn, { devices: { Laptop: 'ONLINE' } });
  await press(page, 'Done');
  await press(page, /Protect everything/);
  await press(page, 'Switch it on');
  await press(page, 'Next');
  await expect(page.getByText(/^Done: /)).toHaveCount(3);
  await expectAccessible(page);
  await press(page, /Create your first profile/);
  await press(page, 'Get started');
  await createProfile(page);
  await press(page, 'Back to my checklist');

  await expect(heading(page, 'You’re all set up')).toBeVisible();
  await press(page, 'Done');
  await expect(page.getByTestId('profile-cell')).toHaveCount(1);
  await expect(page.getByTestId('feature-onboarding-tile')).toHaveCount(0);
});

test('repeating the guide restarts the time limit for a hub that does not come online', async ({
  page,
  operator,
}) => {
  await plugIn(page, operator.standIn);
  await page.clock.fastForward('29:01');
  await expect(heading(page, 'We can’t see your hub yet')).toBeFocused();
  await expectAccessible(page);

  await press(page, 'Repeat the steps');
  await page.clock.fastForward('15:00');
  await followGuide(page);
  await page.clock.fastForward('20:00');
  await expect(page.getByRole('button', { name: 'Get help' })).toBeVisible();
  await page.clock.fastForward('09:01');
  await press(page, 'Check my line');
  await expect(page.getByTestId('service-checker-web-view').first()).toBeVisible();
  await press(page, 'Close content');
  await expect(heading(page, 'We can’t see your hub yet')).toBeVisible();
});

test('an iPhone can join the Wi-Fi at the second attempt, and the password is not recorded', async ({
  page,
  operator,
}) => {
  const { standIn } = operator;
  await simulatePhone(page, 'ios');
  await plugIn(page, standIn);
  await comeOnline(page, standIn, {});

  await press(page, 'Connect to WiFi');
  await press(page, 'Cancel');
  await expect(heading(page, 'We couldn’t connect your phone')).toBeVisible();
  await press(page, 'Try again');
  await press(page, 'Join');
  await press(page, 'Yes, I can see it');
  await press(page, 'Next');
  await press(page, 'Switch it on');
  await press(page, 'Next');
  await press(page, 'Allow notifications');
  await press(page, 'Allow');
  await press(page, 'Skip and finish');
  await expect(page.getByTestId('advanced-security-tile')).toBeVisible();

  // The app stores responses and sends logs and traces with a delay.
  await page.clock.runFor(30_000);
  const told = JSON.stringify([
    await page.evaluate(() => ({ ...localStorage })),
    await recorded(page, 'wifi'),
    await recorded(page, 'analytics'),
    standIn.logs.list(),
    standIn.traces.list(),
  ]);
  const { ssid, password } = standIn.personas.find('isla')?.home?.bands[0] ?? {};
  expect(told).toContain(ssid);
  expect(told).not.toContain(password);
});
