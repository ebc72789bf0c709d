import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

async function findBarriers(page: Page) {
  const { violations } = await new AxeBuilder({ page }).analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ help, nodes }) => `${help}: ${nodes.map(({ html }) => html).join('\n')}`);
}

/** Nothing on the page shuts anyone out. It looks again, as what fades in is faint for a moment. */
export const expectAccessible = (page: Page) => expect.poll(() => findBarriers(page)).toEqual([]);
