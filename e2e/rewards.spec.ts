import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { enterAs } from './signInAs';
import { simulatePhone } from './simulatePhone';

test('a member can claim a reward from Home, and then browse the others', async ({ page }) => {
  await enterAs('Amara', page);
  await expect(page.getByTestId('vip-tile')).toContainText('You’re a Gold VIP');
  await expect(page.getByText('Your welcome gift')).toBeVisible();

  await page.getByRole('button', { name: 'Two cinema tickets, on us' }).click();
  const site = page.frameLocator('iframe');
  await site.getByRole('button', { name: 'Get my tickets' }).click();
  await expect(site.getByRole('status')).toContainText('Your code is on its way');
  await page.getByRole('button', { name: 'Close' }).click();

  await page.getByRole('button', { name: 'Browse all rewards' }).click();
  await expect(page.getByRole('tab', { name: 'VIP' })).toHaveAttribute('aria-selected', 'true');
});

test('a customer can read the terms and join, and is a member at once', async ({ page }) => {
  await enterAs('Niamh', page);
  await expect(page.getByTestId('vip-tile')).toHaveCount(0);
  await page.getByRole('tab', { name: 'VIP' }).click();
  await expect(page.getByText('Welcome to Orvo VIP')).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Find out more' }).click();
  await expect(page.getByText('Join Orvo VIP', { exact: true })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('link', { name: 'Terms and conditions.' }).press('Enter');
  await expect(page.getByText('Who can join')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).press('Enter');
  await page.getByRole('button', { name: 'Join in' }).press('Enter');

  await expect(page.getByText('You’re in, and you’re Platinum')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'View my rewards' }).click();
  await expect(page.getByRole('heading', { name: 'Orvo VIP Platinum' })).toBeVisible();
  await expect(page.getByText('Rewards On Repeat')).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('tab', { name: /^Home/ }).click();
  await expect(page.getByTestId('vip-tile')).toContainText('You’re a Platinum VIP');
  await expect(page.getByText('Your welcome gift', { exact: true })).toBeVisible();
});

test('a customer who has not joined can read about a reward from a link, and “Back” returns', async ({
  page,
  operator: { standIn },
}) => {
  await simulatePhone(page, 'android');
  await enterAs('Niamh', page, 'Broadband');
  await expect.poll(standIn.push.list).toMatchObject([{ contact: 'contact-niamh' }]);
  standIn.push.send('niamh', { deepLink: 'https://www.orvo.example/app/vip?id=film_to_keep' });
  await expect(page.getByRole('button', { name: 'Accept terms & conditions' })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/app/tab/broadband');
});

test('a member can claim her gift in the app, and open the partner’s site', async ({ page }) => {
  await enterAs('Amara', page);
  const announcement = page.getByText('Your welcome gift');
  await announcement.click();
  const gift = page.getByTestId('personalised-rewards-carousel').getByText('A film to keep');
  await gift.click();
  await page.getByRole('button', { name: 'View terms & conditions' }).press('Enter');
  await expect(page.getByText('one film for each account')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).press('Enter');
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Accept terms & conditions' }).press('Enter');
  await page.getByRole('button', { name: 'Got it' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Orvo VIP Gold' })).toBeVisible();
  await expect(gift).toHaveCount(0);

  await page.getByRole('button', { name: 'A third off aquarium visits' }).click();
  const partner = page.frameLocator('iframe');
  await partner.getByRole('link', { name: 'Children ride free' }).click();
  await expect(partner.getByText('SUMMIT0')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(partner.getByRole('heading', { name: 'Days out for less' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('heading', { name: 'Orvo VIP Gold' })).toBeVisible();

  await page.getByRole('tab', { name: /^Home/ }).click();
  await expect(page.getByTestId('vip-tile')).toBeVisible();
  await expect(announcement).toHaveCount(0);
});
