import type { Page } from '@playwright/test';
import { page as editorsPage } from '../stand-in/content/editor';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs, signOut } from './signInAs';

const openWelcome = (page: Page) => page.getByRole('button', { name: 'Show me around' }).click();
const close = (page: Page) => page.getByTestId('close-modal-button').click();

test('a page has British texts for Amara and then Irish ones for Niamh', async ({ page }) => {
  await enterAs('Amara', page);
  await openWelcome(page);
  await expect(page.getByText('wherever in the UK')).toBeVisible();
  await expectAccessible(page);
  await close(page);
  await signOut(page);

  await enterAs('Niamh', page);
  await openWelcome(page);
  await expect(page.getByText('wherever in Ireland')).toBeVisible();
});

test('a page that fails to load can be retried, and is then available offline', async ({
  page,
  context,
  operator,
}) => {
  const { faults } = operator.standIn;
  faults.set('content', { when: 'zuviz3.welcome', body: '<h1>Back soon</h1>' });
  await enterAs('Amara', page);
  await openWelcome(page);
  await expect(page.getByTestId('zuviz3.welcome.error')).toBeVisible();

  faults.clear();
  await page.getByTestId('error-screen-button').click();
  await expect(page.getByText('Make yourself at home')).toBeVisible();

  await context.setOffline(true);
  await close(page);
  await openWelcome(page);
  await expect(page.getByText('Make yourself at home')).toBeVisible();
});

test('a reload shows the edited page, or the cached one if the service fails', async ({
  page,
  operator,
}) => {
  const { content, faults } = operator.standIn;
  const stored = () => page.evaluate(() => Object.values(localStorage).join());
  await enterAs('Amara', page);
  await openWelcome(page);
  await expect.poll(stored).toContain('Make yourself at home');

  const pods = { '.information': { heading: 'Fresh from the editors' } };
  content.publish(editorsPage('zuviz3.welcome', { pods }));
  await page.reload();
  await openWelcome(page);
  await expect(page.getByText('Fresh from the editors')).toBeVisible();
  await expect.poll(stored).toContain('Fresh from the editors');

  faults.set('content', { status: 503 });
  await page.reload();
  await openWelcome(page);
  await expect(page.getByText('Fresh from the editors')).toBeVisible();
});
