import { test as base } from '@playwright/test';
import { serveFolder } from '../stand-in/app';
import { serve } from '../stand-in/serve';

type Operator = Awaited<ReturnType<typeof serve>>;

/** Each test has its own operator, which also serves the built app. */
export const test = base.extend<{ folder: string; operator: Operator }>({
  folder: ['dist/web', { option: true }],
  operator: async ({ folder }, use) => {
    const operator = await serve({ app: serveFolder(folder) });
    await use(operator);
    operator.close();
  },
  baseURL: async ({ operator }, use) => use(operator.origin),
});

/** A wide window and a mouse, in place of the phone: `test.use(laptop)`. */
export const laptop = { viewport: { width: 1440, height: 900 }, isMobile: false, hasTouch: false };

/** Allows animations: `test.use(moving)`, or `page.emulateMedia(moving)`. */
export const moving = { reducedMotion: 'no-preference' as const };

export { expect } from '@playwright/test';
