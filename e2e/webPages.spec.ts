import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs, signOut } from './signInAs';

const site = (page: Page) => page.frameLocator('iframe');
const heading = (page: Page, name: string) =>
  site(page).getByRole('heading', { name, exact: true });
const follow = (page: Page, name: string) => site(page).getByRole('link', { name }).click();
const arrow = (page: Page) => page.getByRole('button', { name: 'Back to previous' });

async function openHelp(page: Page) {
  await enterAs('Amara', page);
  await page.goto('/help?title=Help');
}

test('Amara can browse the help pages, and open a tab of the app from there', async ({ page }) => {
  await openHelp(page);
  await expect(site(page).getByText('Hello, Amara')).toBeVisible();
  await expect(site(page).getByRole('banner')).toHaveCount(0);
  await expect(page).toHaveTitle('Help · My Orvo');
  await expect(arrow(page)).toBeHidden();
  await expectAccessible(page);

  await follow(page, 'Broadband help');
  await follow(page, 'WiFi password');
  await expect(heading(page, 'Find or change your WiFi password')).toBeVisible();
  await arrow(page).click();
  await expect(heading(page, 'Broadband help')).toBeVisible();
  await arrow(page).click();
  await expect(heading(page, 'How can we help?')).toBeVisible();
  await expect(arrow(page)).toBeHidden();

  const question = page.getByRole('dialog', { name: 'Leave the My Orvo app and go to browser?' });
  await follow(page, 'What’s a good speed?');
  await question.getByRole('button', { name: 'Cancel' }).click();
  await expect(heading(page, 'How can we help?')).toBeVisible();
  await follow(page, 'What’s a good speed?');
  const opening = page.context().waitForEvent('page');
  await question.getByRole('button', { name: 'Continue' }).click();
  await expect(
    (await opening).getByRole('heading', { name: 'What’s a good speed?' }),
  ).toBeVisible();

  await follow(page, 'Manage your TV package');
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(page).toHaveURL('/app/tab/tv');
});

test('the bill can be downloaded, and signing out of the app also signs out of the site', async ({
  page,
}) => {
  await openHelp(page);
  await follow(page, 'Your bill');
  const downloading = page.waitForEvent('download');
  await follow(page, 'Download your bill');
  const bill = await readFile(await (await downloading).path(), 'latin1');
  expect(bill).toMatch(/^%PDF.*Amara Okafor/s);

  await page.keyboard.press('Escape');
  await expect(heading(page, 'How can we help?')).toBeVisible();
  await page.getByRole('button', { name: 'Close content' }).click();
  await signOut(page);
  await page.getByRole('button', { name: 'Continue' }).waitFor();
  await page.goto('/stand-in/web/help');
  await expect(page.getByRole('banner')).toBeVisible();
  await expect(page.getByText('You’re not signed in')).toBeVisible();
});

test('a customer can buy a SIM deal, and no log or trace contains a secret', async ({
  page,
  operator,
}) => {
  await openHelp(page);
  await follow(page, 'SIM deals');
  await site(page).getByText('50GB SIM plan').click();
  await site(page).getByRole('button', { name: 'Continue' }).click();
  await site(page).getByRole('button', { name: 'Place order' }).dblclick();
  await expect(heading(page, 'Thanks, your order is in')).toBeVisible();
  const held = operator.standIn.personas.find('amara')?.me.portfolio?.products ?? [];
  expect(held.filter(({ name }) => name === '50GB SIM plan')).toHaveLength(1);

  const cookies = await page.context().cookies();
  const token = cookies.find(({ name }) => name === 'izjgRQum43')?.value;
  await follow(page, 'Back to the app');
  const { logs, traces } = operator.standIn;
  const told = () => JSON.stringify([logs.list(), traces.list()]);
  await expect.poll(told, { timeout: 20_000 }).toContain('app.webview.session.ended');
  await expect.poll(() => JSON.stringify(traces.list())).toContain('app.webview.load');
  expect(told()).toContain('https://www.orvo.example/help?adobe_mc=ADOBE_MC');
  expect(told()).not.toMatch(/adobe_mc=(?!ADOBE_MC)/);
  expect(told()).not.toContain(token);
});

test('a half-completed payment form survives a lost connection and a new token', async ({
  page,
  context,
  operator,
}) => {
  await enterAs('Carys', page);
  await page.goto('/bill/pay?title=Pay');
  const choice = site(page).getByRole('radio', { name: /Straight from your bank/ });
  await choice.check();

  await context.setOffline(true);
  await expect(page.getByTestId('offline-warning')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByTestId('offline-warning')).toHaveCount(0);
  await expect(choice).toBeChecked();

  const getToken = async () =>
    (await context.cookies()).find(({ name }) => name === 'izjgRQum43')?.value;
  const oldToken = await getToken();
  operator.standIn.sessions.expireAccessTokens();
  // Returning to the app sends some requests. The gateway rejects their expired token, so the app
  // refreshes it.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect.poll(getToken).not.toBe(oldToken);
  await expect(choice).toBeChecked();

  await site(page).getByRole('button', { name: 'Pay' }).click();
  await expect(heading(page, 'You’re all paid up')).toBeVisible();
});

test('if the site refuses a token, the app refreshes it, or offers a new sign-in', async ({
  page,
  operator,
}) => {
  await openHelp(page);
  operator.standIn.sessions.expireAccessTokens();
  await follow(page, 'Your bill');
  await expect(heading(page, 'Your bill')).toBeVisible();

  operator.standIn.sessions.clear();
  await arrow(page).click();
  await follow(page, 'Your bill');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByRole('button', { name: 'Continue' })).toBeVisible();
});

for (const [trouble, fault] of Object.entries({
  'is down': { drop: true },
  fails: { status: 503 },
})) {
  test(`if the site ${trouble}, the customer sees an error and can try again`, async ({
    page,
    operator,
  }) => {
    operator.standIn.faults.set('web', fault);
    await openHelp(page);
    await expect(page.getByText("Sorry, we're having technical difficulties")).toBeVisible();
    await expectAccessible(page);

    operator.standIn.faults.clear();
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(heading(page, 'How can we help?')).toBeVisible();
  });
}

test('a form is sent as the button that was pressed asks for', async ({ page }) => {
  await page.route('**/web/help**', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<form action="/stand-in/web/vote"><input name="film" value="Amélie">
        <button formmethod="post">Vote</button></form>`,
    }),
  );
  await openHelp(page);
  const sending = page.waitForRequest('**/web/vote**');
  await site(page).getByRole('button', { name: 'Vote' }).click();
  const request = await sending;
  expect([request.method(), request.postDataJSON()]).toEqual(['POST', { film: 'Amélie' }]);
});

test('a bank’s check opens in a frame of the page, and no link opens another window', async ({
  page,
}) => {
  await page.route('**/web/help**', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<form target="bank" method="post" action="/stand-in/web/check"><input>
          <button onclick="document.body.append(bank)">Pay</button></form>
        <a target="_blank" href="/stand-in/web/bill" onclick="event.stopPropagation()">Bill</a>
        <script>const bank = Object.assign(document.createElement('iframe'), { name: 'bank' })</script>`,
    }),
  );
  await openHelp(page);
  await site(page).getByRole('textbox').click();
  await site(page).getByRole('button', { name: 'Pay' }).click();
  const check = site(page).frameLocator('iframe').getByRole('heading', { name: 'Check' });
  await expect(check).toBeVisible();
  await follow(page, 'Bill');
  await expect(heading(page, 'Your bill')).toBeVisible();
});

test('a form that leads back to the previous page opens it at its top', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 400 });
  await page.route('**/web/help/servicestatus', (route) =>
    route.request().method() === 'POST'
      ? route.fulfill({ status: 303, headers: { location: '/stand-in/web/help/home/broadband' } })
      : route.fulfill({
          contentType: 'text/html',
          body: '<form method="post"><button>Tell me about problems</button></form>',
        }),
  );
  await openHelp(page);
  await follow(page, 'Broadband help');
  await follow(page, 'Service status');
  const button = site(page).getByRole('button', { name: 'Tell me about problems' });
  await button.click();
  await expect(heading(page, 'Broadband help')).toBeInViewport();
  await arrow(page).click();
  await expect(button).toBeVisible();
});

test.describe('in Safari', () => {
  test.use({ userAgent: 'Version/18.0 Safari/605.1.15' });
  test.beforeEach(({ page }) =>
    page.addInitScript(() => {
      Reflect.deleteProperty(window, 'navigation');
      Reflect.deleteProperty(PerformanceResourceTiming.prototype, 'responseStatus');
    }),
  );

  test('“Back” leaves one page of the site at a time', async ({ page }) => {
    await enterAs('Amara', page);
    await page.getByRole('button', { name: /Help & support/ }).click();
    await follow(page, 'SIM deals');
    await site(page).getByRole('button', { name: 'Continue' }).click();
    await expect(heading(page, 'Check your order')).toBeVisible();
    // `page.goBack` would wait for the app itself to load.
    const goBack = () => page.evaluate(() => history.back());
    for (const name of ['SIM deals', 'How can we help?']) {
      await goBack();
      await expect(heading(page, name)).toBeVisible();
    }
    await goBack();
    await expect(page.locator('iframe')).toHaveCount(0);
  });

  test('the app notices an expired token and a page that fails', async ({ page, operator }) => {
    await openHelp(page);
    operator.standIn.sessions.expireAccessTokens();
    await follow(page, 'Your bill');
    await expect(heading(page, 'Your bill')).toBeVisible();

    operator.standIn.faults.set('web', { status: 503 });
    await arrow(page).click();
    await expect(page.getByText("Sorry, we're having technical difficulties")).toBeVisible();
  });

  test('after “Try again” and a form, the arrow leads back to the page with the form', async ({
    page,
    operator,
  }) => {
    await openHelp(page);
    await heading(page, 'How can we help?').waitFor();
    operator.standIn.faults.set('web', { status: 503 });
    await follow(page, 'SIM deals');
    await page.getByText("Sorry, we're having technical difficulties").waitFor();
    operator.standIn.faults.clear();
    await page.getByRole('button', { name: 'Try again' }).click();
    await site(page).getByRole('button', { name: 'Continue' }).click();
    await expect(heading(page, 'Check your order')).toBeVisible();
    await arrow(page).click();
    await expect(heading(page, 'SIM deals')).toBeVisible();
  });

  test('a page stays open if only the request for its status fails', async ({ page }) => {
    await page.route('**/web/help**', async (route) => {
      if (route.request().method() === 'HEAD') return route.abort();
      const response = await route.fetch();
      // The page can be used before this picture arrives.
      const body = `${await response.text()}<img src="/slow.png" alt="">`;
      return route.fulfill({ response, body });
    });
    await page.route('**/slow.png', () => undefined);
    await openHelp(page);
    await expect(heading(page, 'How can we help?')).toBeVisible();
    await page.waitForTimeout(1500);
    await expect(page.getByText("Sorry, we're having technical difficulties")).toHaveCount(0);
  });
});
