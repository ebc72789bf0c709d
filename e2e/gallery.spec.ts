import { readdirSync } from 'node:fs';
import AxeBuilder from '@axe-core/playwright';
import { expect, test } from './fixtures';

test.use({ folder: 'dist/gallery' });

const groups = readdirSync('gallery/stories').map((file) => file.replace('.tsx', ''));

for (const group of groups) {
  test(`everyone can use ${group}`, async ({ page }) => {
    for (const scale of [1, 2]) {
      await page.goto(`/?group=${group}&scale=${scale}`);
      await expect(
        page.getByRole('progressbar').or(page.locator('[data-testid]')).first(),
      ).toBeVisible();
      const { violations } = await new AxeBuilder({ page }).analyze();
      const serious = violations.filter(
        ({ impact }) => impact === 'serious' || impact === 'critical',
      );
      expect(
        serious.map(({ help, nodes }) => `${help}: ${nodes.map(({ html }) => html).join('\n')}`),
      ).toEqual([]);
    }
  });
}
