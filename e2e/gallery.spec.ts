import { readdirSync } from 'node:fs';
import { expectAccessible } from './expectAccessible';
import { expect, test } from './fixtures';

test.use({ folder: 'dist/gallery' });

const groups = readdirSync('gallery/stories').map((file) => file.replace('.tsx', ''));

for (const group of groups) {
  test(`the gallery page "${group}" is accessible`, async ({ page }) => {
    for (const scale of [1, 2]) {
      await page.goto(`/?group=${group}&scale=${scale}`);
      await expect(page.locator('[data-testid]').first()).toBeVisible();
      await expectAccessible(page);
    }
  });
}
