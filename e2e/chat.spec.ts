import type { Page } from '@playwright/test';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs, openSignInPage } from './signInAs';
import { simulatePhone } from './simulatePhone';

const site = (page: Page) => page.frameLocator('iframe');
const transcript = (page: Page) => page.getByRole('log', { name: 'Conversation' });
const tile = (page: Page) => page.getByTestId('live-person-active-conversation-tile');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function startChat(page: Page) {
  await page.getByRole('button', { name: 'Ask the Orvo Assistant' }).click();
  await site(page).getByRole('link', { name: 'Chat with us' }).click();
  await site(page).getByRole('button', { name: 'Start a chat' }).click();
}

async function write(page: Page, text: string) {
  await page.getByRole('textbox', { name: 'Your message' }).fill(text);
  await page.keyboard.press('Enter');
}

test('Amara can chat with an agent, and return to the chat from Home until it ends', async ({
  page,
  operator: { standIn },
}) => {
  await enterAs('Amara', page);
  await startChat(page);
  await expect(transcript(page)).toContainText('Hi Amara, I’m Leah');
  await write(page, 'Why has my bill gone up?');
  await transcript(page).getByRole('link', { name: 'Your bill' }).click();
  await button(page, 'Cancel').click();
  await expectAccessible(page);

  // Escape and the browser's Back button close the chat, but not the screen underneath.
  await page.getByRole('textbox', { name: 'Your message' }).fill('And why');
  await page.keyboard.press('Escape');
  await expect(transcript(page)).toBeHidden();
  await site(page).getByRole('button', { name: 'Start a chat' }).click();
  await expect(transcript(page)).toContainText('Why has my bill gone up?');
  await expect(page.getByRole('textbox', { name: 'Your message' })).toHaveValue('And why');
  await page.goBack();
  await expect(transcript(page)).toBeHidden();
  await page.getByTestId('close-modal-button').click();
  await expect(tile(page)).toHaveText('Carry on with your chat');

  standIn.chat.direct('amara', { text: 'Did that help?' });
  await page.reload();
  await expect(tile(page)).toHaveText('You have a new chat message');
  await tile(page).press('Enter');
  await expect(transcript(page)).toContainText(/Why has my bill gone up.*Did that help/);

  standIn.chat.direct('amara', { expireToken: true, text: 'Anything else?' });
  await expect(transcript(page)).toContainText('Anything else?');
  standIn.chat.direct('amara', { end: true });
  await button(page, 'Done').click();
  await expect(tile(page)).toBeHidden();
});

test('a message written offline is sent later, and only once', async ({
  page,
  context,
  operator: { standIn },
}) => {
  await enterAs('Amara', page);
  await startChat(page);
  standIn.faults.set('chat', { dropAnswer: true, when: 'slow', times: 1 });
  await write(page, 'My WiFi is slow');
  await expect(transcript(page).getByRole('link', { name: 'Broadband' })).toBeVisible();
  await expect(transcript(page).getByText('My WiFi is slow')).toHaveCount(1);

  await context.setOffline(true);
  await write(page, 'Are you there?');
  await expect(button(page, 'Not sent. Try again')).toBeVisible();
  standIn.chat.direct('amara', { text: 'Still here' });
  await context.setOffline(false);
  await expect(transcript(page)).toContainText(/Still here.*Are you there\?You, /);

  standIn.faults.set('chat', { status: 503, times: 1 });
  await write(page, 'Thanks');
  await button(page, 'Not sent. Try again').click();
  await button(page, 'End chat').click();
  await page
    .getByRole('dialog', { name: 'End this chat?' })
    .getByRole('button', { name: 'End chat' })
    .click();
  await expect(transcript(page)).toContainText(/ThanksYou, .*This chat has ended/);
});

test('Carys sees nothing of Amara’s chat, even if the push service fails during the sign-out', async ({
  page,
  operator: { standIn },
}) => {
  await simulatePhone(page, 'ios');
  await enterAs('Amara', page);
  await expect.poll(() => standIn.push.list()[0]?.tags.transcomms?.length).toBeGreaterThan(0);
  const amarasTags = standIn.push.list()[0]?.tags.transcomms ?? [];
  await startChat(page);
  await write(page, 'Something private');
  await expect(transcript(page)).toContainText('Thanks for letting me know');

  // A push message with a link closes the chat, because the linked screen would otherwise open
  // underneath the chat.
  standIn.push.send('amara', { deepLink: 'https://www.orvo.example/app/tab/home' });
  await expect(page.getByTestId('orvo-assistant-button')).toBeVisible();
  await expect(transcript(page)).toBeHidden();

  // Amara's session ends on the server. The app only notices this at its next gateway request.
  standIn.faults.set('push', { status: 503 });
  standIn.sessions.clear();
  await page.reload();
  await expect(button(page, 'Continue')).toBeVisible();
  expect(standIn.push.list()).toMatchObject([{ contact: 'contact-amara' }]);

  standIn.faults.clear();
  await page.reload();
  await expect.poll(standIn.push.list).toEqual([{ contact: undefined, tags: { transcomms: [] } }]);

  await (await openSignInPage(page)).getByRole('button', { name: 'Carys' }).click();
  await expect.poll(() => standIn.push.list()[0]?.tags.transcomms?.length).toBeGreaterThan(0);
  expect(standIn.push.list()).toMatchObject([{ contact: 'contact-carys' }]);
  for (const tag of amarasTags) expect(standIn.push.list()[0]?.tags.transcomms).not.toContain(tag);
  await page.goto('/');
  await startChat(page);
  await expect(transcript(page)).toContainText('Hi Carys');
  await expect(transcript(page)).not.toContainText('Something private');
  await expect(tile(page)).toHaveCount(0);
});
