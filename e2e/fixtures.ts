import { test as base } from '@playwright/test';
import { serveFolder } from '../stand-in/app';
import { serve } from '../stand-in/serve';

type Operator = Awaited<ReturnType<typeof serve>>;

/** Each test has an operator of its own, with the built app at the same address. */
export const test = base.extend<{ folder: string; operator: Operator }>({
  folder: ['dist/web', { option: true }],
  operator: async ({ folder }, use) => {
    const operator = await serve({ app: serveFolder(folder) });
    await use(operator);
    operator.close();
  },
  baseURL: async ({ operator }, use) => use(operator.origin),
});

/** `test.use(laptop)`: a wide window and a mouse in place of the phone. */
export const laptop = { viewport: { width: 1440, height: 900 }, isMobile: false, hasTouch: false };

/** `test.use(moving)`, or `page.emulateMedia(moving)`: for what only shows while things move. */
export const moving = { reducedMotion: 'no-preference' as const };

export { expect } from '@playwright/test';
