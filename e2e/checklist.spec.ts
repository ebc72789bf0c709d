import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs, signOut } from './signInAs';

test('a customer can complete the checklist for setting up their TV', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name });
  const ticks = page.getByRole('img', { name: 'Task already completed' });
  const openTasks = page.getByRole('img', { name: 'Task not yet completed' });

  async function openChecklist() {
    await page.getByText('Get ready to watch').click();
    await expect(page.getByRole('heading', { name: 'Three steps to telly' })).toBeVisible();
  }
  async function complete(task: string) {
    await button(task).click();
    await button('Done').click();
    await button('Back to my list').click();
  }

  await enterAs('Euan', page);
  await openChecklist();
  await complete('Link your apps');
  await expect(ticks).toHaveCount(1);
  await expect(button('Link your apps')).toHaveCount(0);
  await expectAccessible(page);

  await page.reload();
  await openChecklist();
  await expect(ticks).toHaveCount(1);
  await complete('Plug everything in');
  await expect(button('I’ll finish later')).toBeVisible();
  await complete('Meet your remote');
  await button('Start watching').click();
  await expect(page.getByRole('tab', { selected: true })).toHaveText('TV');

  await signOut(page);
  await expect(button('Continue')).toBeVisible();
  await enterAs('Euan', page);
  await openChecklist();
  await expect(openTasks).toHaveCount(3);
});

test('an update on Home opens the TV checklist, which keeps the completed tasks', async ({
  page,
}) => {
  await enterAs('Euan', page);
  await page.getByText('Get ready to watch').click();
  await page.getByRole('button', { name: 'Meet your remote' }).click();
  await expect(page.getByText('Missed the start?')).toBeVisible();

  await page.goBack();
  await expect(page.getByRole('img', { name: 'Task already completed' })).toHaveCount(1);
});
