import type { Page } from '@playwright/test';
import { asksFor } from './asksFor';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs, signInAs, signOut } from './signInAs';

const invitation = (page: Page) => page.getByText('Bring everything together');

/** Waits before checking, because the invitation can appear a moment after the last response. */
async function expectNoInvitation(page: Page) {
  await expect(page.getByTestId('home-navbar-tab')).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(invitation(page)).toHaveCount(0);
}

for (const [holding, endpoint] of [
  ['Just mobile', '/api/customer'],
  ['TV, broadband or talk', '/api/tolvin/party_id'],
] as const) {
  test(`Jamie is not invited again after linking his account with "${holding}"`, async ({
    page,
  }) => {
    await signInAs('Jamie', page);
    await expect(invitation(page)).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Link my account' }).click();

    const site = page.frameLocator('iframe');
    await site.getByLabel(holding).check();
    await site.getByRole('button', { name: 'Link my account' }).click();
    const lookup = page.waitForResponse(`**${endpoint}`);
    const refresh = page.waitForRequest(asksFor('UserProducts'));
    await page.getByRole('button', { name: 'Take me home' }).click();
    await refresh;
    expect(await (await lookup).json()).toEqual({ partyId: 'party-jamie' });

    await expectNoInvitation(page);
    await page.reload();
    await expectNoInvitation(page);
  });
}

test('once the account is linked, the browser’s Back leads to Home', async ({ page }) => {
  await signInAs('Jamie', page);
  await page.getByRole('button', { name: 'Link my account' }).click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Link my account' }).click();
  await expect(page.getByRole('button', { name: 'Take me home' })).toBeVisible();
  await page.goBack();
  await expectNoInvitation(page);
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a dismissed invitation to link the account does not return until the next sign-in', async ({
  page,
}) => {
  await signInAs('Jamie', page);
  await page.getByRole('button', { name: 'No thanks' }).click();
  await expectNoInvitation(page);
  await page.reload();
  await expectNoInvitation(page);

  await signOut(page);
  await signInAs('Jamie', page);
  await expect(invitation(page)).toBeVisible();
});

test('a linked customer is not invited while the app looks up the party id', async ({
  page,
  operator,
}) => {
  const linked = { partyId: 'party-jamie', hidesPartyId: true };
  Object.assign(operator.standIn.personas.find('jamie') ?? {}, linked);
  operator.standIn.faults.set('services', { when: '/api/customer', delay: 800 });
  const lookup = page.waitForResponse('**/api/customer');
  await enterAs('Jamie', page);
  await lookup;
  await expectNoInvitation(page);
});
