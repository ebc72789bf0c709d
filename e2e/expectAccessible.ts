import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

async function findViolations(page: Page) {
  const { violations } = await new AxeBuilder({ page }).analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ help, nodes }) => `${help}: ${nodes.map(({ html }) => html).join('\n')}`);
}

/**
 * Expects no serious accessibility problems. Retries, because text that fades in lacks contrast.
 */
export const expectAccessible = (page: Page) =>
  // One search can take longer than usual on a busy machine.
  expect.poll(() => findViolations(page), { timeout: 60_000 }).toEqual([]);
