import type { Page } from '@playwright/test';
import { asksFor } from './asksFor';
import { expectAccessible } from './expectAccessible';
import { expect, laptop, test } from './fixtures';
import { recorded } from './recorded';
import { enterAs } from './signInAs';

const passwords = { old: 'Marmalade-Kite-47', refused: 'Never-Saved-13', new: 'Plum-Lantern-82' };
// biome-ignore format: a list
const outsideServices = [
  'analytics', 'audience', 'crashReports', 'linkService', 'personalisation', 'sessionReplay', 'survey',
];

const buttonsOf = (page: Page) => (name: string) =>
  page.getByRole('button', { name, exact: true }).last();

const openSettings = (page: Page) => page.getByRole('button', { name: /WiFi\s*settings/ }).click();

/** Records the console and all requests, except for the bodies sent to the gateway. */
function recordTraffic(page: Page) {
  const traffic: unknown[] = [];
  page.on('console', (line) =>
    traffic.push(...line.args().map((argument) => argument.jsonValue().catch(() => line.text()))),
  );
  page.on('request', (request) => {
    traffic.push(request.url(), request.headers());
    if (!request.url().includes('/stand-in/gateway')) traffic.push(request.postData());
  });
  return () => Promise.all(traffic);
}

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

test('a customer can change, copy and share the Wi-Fi password, which is not recorded', async ({
  page,
  context,
  operator,
}) => {
  test.slow();
  const { faults, logs, traces } = operator.standIn;
  const button = buttonsOf(page);
  const clipboard = () => page.evaluate(() => navigator.clipboard.readText());
  const getTraffic = recordTraffic(page);
  const shown = {
    name: page.getByTestId('ssid-text-display'),
    password: page.getByTestId('password-text-display'),
  };
  const name = page.getByLabel('Enter wifi network name');
  const password = page.getByLabel('Enter password');
  const strength = page.getByTestId('pw-strength-label');

  await enterAs('Amara', page, 'Broadband');
  await openSettings(page);
  await expect(shown.password).toHaveValue(passwords.old);
  await expectAccessible(page);

  await button('Change name and password').click();
  await name.fill('');
  await password.fill('plum');
  await expect(page.getByText('Name is required')).toBeVisible();
  await expect(page.getByText('Password must be 8 characters or more')).toBeVisible();
  await expect(button('Save changes')).toBeDisabled();
  await name.fill('Okafor Towers');
  await name.press('Enter');
  await password.fill('Lantern82');
  await expect(strength).toHaveText('Fair');
  await expectAccessible(page);

  await password.press('Escape');
  await expect(page.getByText('Are you sure you want to cancel?')).toBeVisible();
  await button('No').click();

  // Passwords are most likely to be logged when a request fails.
  faults.set('gateway', { status: 500, when: 'EditWiFiSsidPassword', times: 1 });
  await password.fill(passwords.refused);
  await button('Save changes').click();
  await button('Continue').click();
  await expect(page.getByText('A network error has occurred')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).last().click();

  await password.fill(passwords.new);
  await expect(strength).toHaveText('Strong');
  await button('Save changes').click();
  const sending = page.waitForRequest(asksFor('mutation EditWiFi'));
  await button('Continue').click();
  // Let all later queries fail, so that the app can only get the new values from the response to
  // the change.
  await sending;
  faults.set('gateway', { status: 500, when: 'query WirelessConfigurations' });
  await expect(shown.name).toHaveValue('Okafor Towers');
  await expect(button('Get your devices back online')).toBeVisible();
  faults.clear();

  await expect(shown.password).toHaveAttribute('type', 'password');
  await button('Show Password').click();
  await expect(shown.password).not.toHaveAttribute('type', 'password');
  await button('Copy Password').click();
  await expect.poll(clipboard).toBe(passwords.new);

  await button('Share your WiFi').click();
  await expect(page.getByRole('img', { name: /QR code/ }).locator('svg')).toBeVisible();
  await button('More ways to share').click();
  await expect(page.getByText('WiFi name and password copied')).toBeVisible();
  expect(await clipboard()).toBe(`WiFi name - Okafor Towers, Password: ${passwords.new}`);
  await expectAccessible(page);

  // Logs and traces are sent in batches. Once they contain the next screen, all earlier ones have
  // arrived.
  await page.keyboard.press('Escape');
  await button('Advanced settings').click();
  for (const collector of [logs, traces]) {
    await expect.poll(() => JSON.stringify(collector.list())).toMatch(/advancedWifi/i);
  }
  const everything = JSON.stringify([
    await getTraffic(),
    await context.storageState({ indexedDB: true }),
    await page.evaluate(() => [{ ...sessionStorage }, history.state, location.href]),
    await Promise.all(outsideServices.map((service) => recorded(page, service))),
  ]);
  const found = (texts: string[]) => texts.filter((text) => everything.includes(text));
  const harmless = ['KOVA_OFFLINE_CACHE', 'EditWiFiSsidPassword', 'resourceSpans', 'more-sharing'];
  expect(found(harmless)).toEqual(harmless);
  expect(found(Object.values(passwords))).toEqual([]);
});

test('the Broadband tab does not load the scripts for QR codes and forms', async ({ page }) => {
  const scripts: Promise<string>[] = [];
  page.on(
    'response',
    (response) => response.url().endsWith('.js') && scripts.push(response.text()),
  );
  // Each of these strings occurs in only one of the two libraries.
  async function findLibraries() {
    const fetched = (await Promise.all(scripts)).join();
    return ['stored in a QR Code', '__isYupSchema__'].filter((words) => fetched.includes(words));
  }
  const button = buttonsOf(page);

  await enterAs('Amara', page, 'Broadband');
  await openSettings(page);
  await expect(button('Share your WiFi')).toBeVisible();
  expect(await findLibraries()).toEqual([]);

  await button('Share your WiFi').click();
  await page.keyboard.press('Escape');
  await button('Change name and password').click();
  await expect.poll(findLibraries).toHaveLength(2);
});

test.describe('by keyboard', () => {
  test.use(laptop);

  test('a customer can raise the security level and switch the Wi-Fi off', async ({
    page,
    operator,
  }) => {
    const button = buttonsOf(page);
    const bands = () => operator.standIn.personas.find('amara')?.home?.bands;
    await enterAs('Amara', page, 'Broadband');
    await openSettings(page);
    await button('Advanced settings').press('Enter');
    await expect(button('DMZ')).toBeVisible();
    await expectAccessible(page);

    await button('Security level').press('Enter');
    await page.getByTestId('dropdown-pressable').press('Enter');
    await expect(page.getByRole('option', { name: 'WPA2' })).toBeFocused();
    await page.keyboard.press('ArrowUp');
    await page.keyboard.press('Enter');
    await expectAccessible(page);
    await button('Save').press('Enter');
    await button('Use WPA3').press('Enter');
    await expect(page.getByText('Changes made successfully')).toBeInViewport();
    expect(bands()).toMatchObject([{ securityLevel: 'WPA3' }, { securityLevel: 'WPA3' }]);

    await page.keyboard.press('Escape');
    await button('Switch WiFi off').press('Enter');
    const site = page.frameLocator('iframe');
    await site.getByRole('button', { name: 'Switch WiFi off' }).press('Enter');
    await expect(site.getByRole('heading', { name: 'Your WiFi is off' })).toBeVisible();
    expect(bands()).toMatchObject([{ isEnabled: false }, { isEnabled: false }]);
  });
});
