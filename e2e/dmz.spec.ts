import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';
import { openAdvancedWifi } from './openAdvancedWifi';

test('a customer can switch the DMZ on, change its address and switch it off', async ({
  page,
  operator,
}) => {
  const { faults, personas } = operator.standIn;
  const dmz = () => personas.find('amara')?.home?.dmz;
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const host = page.getByRole('textbox', { name: 'Final part of the IP Address' });

  await openAdvancedWifi('Amara', page);
  faults.set('gateway', { when: 'query Dmz', status: 500 });
  await button('DMZ').click();
  await expect(button('Try again')).toBeVisible({ timeout: 15_000 });
  faults.clear();
  await button('Try again').click();

  await button('Use a DMZ').press('Enter');
  await expect(host).toHaveValue('50');
  await host.fill('1');
  await expect(page.getByText('cannot be the same as your hub IP address')).toBeVisible();
  await expectAccessible(page);
  await host.fill('60');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(button('Switch DMZ on')).toBeVisible();
  await expectAccessible(page);
  expect(dmz()?.isEnabled).toBe(false);
  faults.set('gateway', { when: 'ToggleDmz', delay: 3000, times: 1 });
  await button('Switch DMZ on').click();
  // Back on the form, nothing can be edited until the change has ended.
  await page.keyboard.press('Escape');
  await expect(button('Switch DMZ on')).toHaveCount(0);
  const covered = page.getByTestId('host-id-number-entry-field');
  await covered.focus();
  await expect(covered).not.toBeFocused();
  await expect(page.getByText('DMZ enabled')).toBeInViewport();
  await expect(button('Save changes')).toBeDisabled();

  await host.fill('61');
  await button('Save changes').click();
  await expect(page.getByText('Changes made successfully')).toBeInViewport();
  expect(dmz()).toEqual({ isEnabled: true, ipAddress: '192.168.0.61' });

  faults.set('gateway', { when: 'ToggleDmz', delay: 500 });
  await button('Use a DMZ').click();
  await button('Switch off').click();
  await expect(page.getByTestId('spinner-overlay')).toBeVisible();
  await expect(page.getByText('DMZ disabled')).toBeInViewport();
  await expect(host).toHaveCount(0);
  expect(dmz()?.isEnabled).toBe(false);
});
