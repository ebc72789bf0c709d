import { readdirSync } from 'node:fs';
import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

test.use({ folder: 'dist/gallery' });

async function findBarriers(page: Page) {
  const { violations } = await new AxeBuilder({ page }).analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ help, nodes }) => `${help}: ${nodes.map(({ html }) => html).join('\n')}`);
}

const groups = readdirSync('gallery/stories').map((file) => file.replace('.tsx', ''));

for (const group of groups) {
  test(`everyone can use ${group}`, async ({ page }) => {
    for (const scale of [1, 2]) {
      await page.goto(`/?group=${group}&scale=${scale}`);
      await expect(page.locator('[data-testid]').first()).toBeVisible();
      // What fades in is faint for a moment.
      await expect.poll(() => findBarriers(page)).toEqual([]);
    }
  });
}
