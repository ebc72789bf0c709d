import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { enterAs, openSignInPage, signOut } from './signInAs';

const readStorage = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));

/** Records whether the page ever shows Amara's name. */
function watchForAmara() {
  new MutationObserver(() => {
    if (document.body?.textContent?.includes('Amara')) sessionStorage.setItem('seen', 'yes');
  }).observe(document, { childList: true, characterData: true, subtree: true });
}

const endings: Record<string, (page: Page) => Promise<unknown>> = {
  'she signs out and closes the tab at once': signOut,
  'her tokens are lost': async (page) => {
    await page.goto('/signed-in.html');
    await page.evaluate(async () => {
      for (const { name = '' } of await indexedDB.databases()) indexedDB.deleteDatabase(name);
    });
  },
  'the app cannot read her stored profile': (page) =>
    page.evaluate(() => localStorage.setItem('persist:user', '{')),
};

for (const [ending, end] of Object.entries(endings)) {
  test(`the next customer sees nothing of Amara’s if ${ending}`, async ({ page, context }) => {
    await enterAs('Amara', page);
    await expect.poll(() => readStorage(page)).toContain('Okafor');
    await end(page);
    await page.close();

    const next = await context.newPage();
    await next.addInitScript(watchForAmara);
    await next.goto('/');
    await expect(next.getByTestId('oauth-login')).toBeVisible();
    await expect.poll(() => readStorage(next)).not.toContain('Okafor');

    await enterAs('Niamh', next);
    await expect.poll(() => readStorage(next)).toContain('Byrne');
    await next.reload();
    await expect(next.getByText(/Niamh/).first()).toBeVisible();
    expect(await readStorage(next)).not.toMatch(/Amara|Okafor/i);
    expect(await next.evaluate(() => sessionStorage.getItem('seen'))).toBeNull();
  });
}

test('the next customer starts on Home, even if the last one signed out on another page', async ({
  page,
}) => {
  await enterAs('Amara', page);
  await signOut(page);
  await expect(page.getByTestId('oauth-login')).toBeVisible();
  await expect(page).toHaveURL('/');
  await page.reload();
  await (await openSignInPage(page)).getByRole('button', { name: 'Niamh' }).click();
  await expect(page).toHaveURL(/home$/);
});

test('“Back” shows the next customer none of the sheets that were open when a session ended', async ({
  page,
  operator: { standIn },
}) => {
  await enterAs('Amara', page, 'Mobile');
  for (const name of [/07700900144/, 'Manage SIM', 'Manage roaming'])
    await page.getByRole('button', { name }).click();
  await expect(page.frameLocator('iframe').getByText('07700900144').first()).toBeVisible();
  standIn.sessions.clear();
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByTestId('oauth-login')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();

  await page.goBack();
  await (await openSignInPage(page)).getByRole('button', { name: 'Gwen' }).click();
  await expect(page.getByText('Hello Gwen')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Mobile', selected: true })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.goForward();
  await page.goForward();
  await expect(page).toHaveURL(/home$/);
});

test('a page that the browser has kept in memory is loaded again, and hidden until then', async ({
  page,
}) => {
  await enterAs('Amara', page);
  const reload = page.waitForEvent('load');
  const isHidden = await page.evaluate(() => {
    dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true }));
    const { display } = getComputedStyle(document.documentElement);
    dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
    return display === 'none';
  });
  expect(isHidden).toBe(true);
  await reload;
  await expect(page.getByTestId('home-navbar-tab')).toBeVisible();
});

test('a link that a customer could not open because their session had ended waits for nobody else', async ({
  page,
  operator: { standIn },
}) => {
  // Signs her out before the tabs open.
  standIn.remoteConfig.set({ feature_flag_auto_logout_on_refresh_token_rotation_failure: true });
  await enterAs('Amara', page);
  // Leave the app first, because a late request would sign her out before she follows the link.
  await page.goto('/signed-in.html');
  standIn.sessions.clear();
  await page.goto('/app/article?id=better-wifi');
  await page.getByRole('dialog').getByRole('button', { name: 'Not now' }).click();
  await (await openSignInPage(page)).getByRole('button', { name: 'Niamh' }).click();
  await expect(page.getByText('Hello Niamh')).toBeVisible();
  await expect(page).toHaveURL(/home$/);
});
