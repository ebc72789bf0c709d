import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { recorded } from './recorded';
import { enterAs, signInAs } from './signInAs';
import { simulatePhone } from './simulatePhone';

test('an iPhone asks about notifications once, and opens the screen of a push link once', async ({
  page,
  operator: { standIn },
}) => {
  await simulatePhone(page, 'ios', { isNew: true });
  await signInAs('Amara', page);
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByRole('heading', { name: 'Only what matters' })).toBeInViewport({
    ratio: 1,
  });
  await expectAccessible(page);

  // The app keeps the link until the tabs have been rendered, and then opens it.
  standIn.push.send('', { deepLink: 'https://www.orvo.example/app/tab/broadband' });
  await page.getByRole('button', { name: 'Turn on notifications' }).click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await expect(page).toHaveURL('/app/tab/broadband');
  const [branding] = await recorded(page, 'chat', 'configureiOS');
  expect(branding?.details).toHaveProperty(
    'botUserDefaultAvatarImageUrl',
    expect.stringContaining('agentSpot'),
  );

  await page.goto('/');
  await expect(page.getByTestId('orvo-assistant-button')).toBeVisible();
  await expect(page).toHaveURL('/app/tab/home');
});

test('a push message opens above the account, and only its recipient can read it', async ({
  page,
  operator: { standIn },
}) => {
  await simulatePhone(page, 'android');
  await enterAs('Amara', page);
  await expect.poll(standIn.push.list).toMatchObject([{ contact: 'contact-amara' }]);
  standIn.push.send('amara', { messageId: 'welcome' });
  await expect(page).toHaveURL('/app/myaccount');

  standIn.push.send('amara', { deepLink: 'https://www.orvo.example/app/tab/broadband' });
  await expect(page).toHaveURL('/app/tab/broadband');
  await page.goBack();
  await expect(page).toHaveURL('/app/tab/home');

  const site = page.frameLocator('iframe');
  await page.goto('/messages');
  await site.getByRole('link', { name: 'Welcome to My Orvo' }).click();
  await expect(site.getByText('Hello Amara,')).toBeVisible();
  await expectAccessible(page);
  await page.goto('/messages/carys-welcome');
  await expect(site.getByRole('heading', { name: 'We can’t find that message' })).toBeVisible();
});

test('an Android phone asks about network measurement once', async ({ page }) => {
  await simulatePhone(page, 'android', { isNew: true });
  await signInAs('Jamie', page);
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Not now' }).click();
  await expect(page.getByRole('heading', { name: 'Help us build a better network' })).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Choose permissions' }).click();
  await page
    .getByRole('dialog', { name: 'location' })
    .getByRole('button', { name: 'Allow', exact: true })
    .click();
  await page
    .getByRole('dialog', { name: 'calls' })
    .getByRole('button', { name: 'Don’t allow' })
    .click();
  await expect(page.getByTestId('home-navbar-tab')).toBeVisible();
  expect(await recorded(page, 'measurement')).toEqual([{ what: 'setSDKEnabled', details: true }]);

  await page.reload();
  await expect(page.getByTestId('home-navbar-tab')).toBeVisible();
});

test('a link that leaves an open pod set-up shows the other tab above the tab bar', async ({
  page,
  operator: { standIn },
}) => {
  await simulatePhone(page, 'android');
  await enterAs('Amara', page, 'Broadband');
  await expect.poll(standIn.push.list).toMatchObject([{ contact: 'contact-amara' }]);
  const tabBar = page.getByRole('tablist');
  const mobile = page.getByTestId('mobile-navbar-tab');
  await page.getByRole('button', { name: /^My\sdevices/ }).click();
  await page.getByRole('button', { name: /^Landing/ }).click();
  await page.getByRole('button', { name: 'Where to put your pod' }).click();
  await expect(page.getByRole('heading', { name: 'Halfway is best' })).toBeVisible();
  await expect(mobile).toBeHidden();

  standIn.push.send('amara', { deepLink: 'https://www.orvo.example/app/tab/home' });
  await expect(mobile).toBeVisible();
  const home = await page.getByTestId('home-screen-with-hero-image').boundingBox();
  const bar = await tabBar.boundingBox();
  expect((home?.y ?? 0) + (home?.height ?? 0)).toBe(bar?.y);
});
