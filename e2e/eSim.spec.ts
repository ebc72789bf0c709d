import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { recorded } from './recorded';
import { enterAs, signInAs } from './signInAs';
import { simulatePhone } from './simulatePhone';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
// Press Enter instead of clicking, because a click can miss while a page slides in.
const press = (page: Page, name: string | RegExp) => button(page, name).press('Enter');
const site = (page: Page) => page.frameLocator('iframe');
const offer = /Your eSIM is ready/;
const matchingId = /(\w{4}-){3}\w{4}/;

async function enterAsJamie(page: Page) {
  await signInAs('Jamie', page);
  // The app first invites him to link his account.
  await press(page, 'No thanks');
}

async function install(page: Page, code: string) {
  await page.getByRole('textbox', { name: 'Confirmation code' }).fill(code);
  await press(page, 'Next');
}

test('Jamie can install the eSIM that Home offers, and its code is not recorded', async ({
  page,
  operator,
}) => {
  const addresses: string[] = [];
  const printed: string[] = [];
  page.on('framenavigated', (frame) => addresses.push(frame.url()));
  page.on('request', (request) => addresses.push(request.url()));
  page.on('console', (line) => printed.push(line.text()));
  await simulatePhone(page, 'android');
  await enterAsJamie(page);

  await page.getByRole('tab', { name: 'Mobile' }).click();
  await expect(button(page, /Install.*eSIM/)).toBeVisible();
  await page.getByRole('tab', { name: /^Home/ }).click();
  await press(page, offer);
  await press(page, 'Install on another device');
  await expect(page.getByRole('img', { name: /QR code, generated/ }).locator('svg')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Install manually instead');
  const secret = await page.getByText(matchingId).innerText();
  await press(page, 'Use the QR code instead');
  await expect(page.getByTestId('install-manual-esim-card')).toHaveCount(0);
  await page.keyboard.press('Escape');

  await press(page, 'Install on this device');
  await install(page, '123');
  await expect(page.getByText('Please enter the 4-digit code')).toBeVisible();
  await expectAccessible(page);
  await install(page, '0000');
  await expect(page.getByText("We couldn't complete your eSIM installation.")).toBeInViewport();
  await install(page, '1111');
  await expect(page.getByText("Jamie's eSIM has been successfully installed.")).toBeInViewport();
  await expect(page.getByRole('tab', { name: /^Home/ })).toBeVisible();
  await expect(button(page, offer)).toHaveCount(0);
  await page.getByRole('tab', { name: 'Mobile' }).click();
  await expect(button(page, /10GB\s+left of\s+10GB/)).toBeVisible();

  const { logs, traces, performance } = operator.standIn;
  await expect
    .poll(() => JSON.stringify(logs.list()), { timeout: 20_000 })
    .toContain('eSim installation successful');
  const left = {
    addresses,
    printed,
    storage: await page.context().storageState({ indexedDB: true }),
    history: await page.evaluate(() => [history.state, { ...sessionStorage }]),
    collected: [logs.list(), traces.list(), performance.list()],
    recorded: [await recorded(page, 'analytics'), await recorded(page, 'esim')],
  };
  expect(JSON.stringify(left)).not.toContain(secret);
});

test('the app says if a browser cannot install an eSIM', async ({ page }) => {
  await enterAs('Gwen', page);
  await page.goto('/app/esim/list-installable');
  await press(page, /Carwyn/);
  await press(page, 'Install on this device');
  await expect(page.getByText('Your device does not support eSIM')).toBeInViewport();
});

test('a reload during the installation returns to the tab beneath it', async ({ page }) => {
  await enterAs('Gwen', page, 'Mobile');
  await press(page, /Install Carwyn/);
  await expect(button(page, 'Install on another device')).toBeVisible();
  await page.reload();
  await expect(button(page, /Install Carwyn/)).toBeVisible();
  await expect(page.getByTestId('error-screen-layout')).toHaveCount(0);
});

test('the app shows the QR code of an eSIM as soon as the site has created it', async ({
  page,
}) => {
  await enterAs('Amara', page);
  await page.goto('/app/esim/convert');
  await press(page, 'Yes, I have my device');
  await expect(button(page, /Maya/)).toBeVisible();
  await expectAccessible(page);
  await press(page, /Maya/);
  await site(page).getByRole('button', { name: 'Order my replacement' }).press('Enter');
  await site(page).getByRole('button', { name: 'Show my QR code' }).press('Enter');

  const code = page.getByRole('img', { name: 'QR code for installing your eSIM' });
  await expect(page.getByText('Point its camera at the code below.')).toBeVisible();
  await expect(code).toHaveCount(0);
  await expect(code.locator('svg')).toBeVisible({ timeout: 10_000 });
  await expectAccessible(page);

  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await press(page, 'Enter details manually');
  await press(page, 'share button');
  await expect(page.getByText('Copied. Paste it wherever you need it.')).toBeInViewport();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(matchingId);
});

test('a replaced eSIM never shows the code of the old one', async ({ page }) => {
  await enterAsJamie(page);
  await press(page, offer);
  await press(page, 'Install on another device');
  await press(page, 'Install manually instead');
  const old = await page.getByText(matchingId).innerText();
  await press(page, 'Use the QR code instead');
  await press(page, 'Having trouble installing?');
  await press(page, 'Order a replacement eSIM');
  await site(page).getByRole('button', { name: 'Order my replacement' }).press('Enter');
  await site(page).getByRole('button', { name: 'Show my QR code' }).press('Enter');
  await press(page, 'Enter details manually');
  await expect(page.getByTestId('activation-code')).toContainText(matchingId);
  await expect(page.getByTestId('activation-code')).not.toContainText(old);
});

test('a SIM that Gwen has activated on the site is no longer offered for activation', async ({
  page,
}) => {
  const waiting = button(page, /07700900679/);
  await enterAs('Gwen', page);
  await page.goto('/app/esim/activate');
  await waiting.press('Enter');
  await site(page).getByRole('button', { name: 'Activate now' }).press('Enter');
  await expect(site(page).getByRole('heading', { name: 'Your SIM is active' })).toBeVisible();
  await press(page, 'Close');
  await expect(button(page, /Carwyn/)).toBeVisible();
  await expect(waiting).toHaveCount(0);
});
