import type { BrowserContext, Page } from '@playwright/test';

export type Start = { milliseconds: number; kilobytes: number };

type Around = Partial<Record<'before' | 'after', (page: Page) => Promise<unknown>>>;

/** Loads the page without a cache and waits until it can be used. */
export async function timeStart(
  visitor: BrowserContext,
  usable: string,
  { before, after }: Around = {},
): Promise<Start> {
  const page = await visitor.newPage();
  const devtools = await visitor.newCDPSession(page);
  await devtools.send('Network.setCacheDisabled', { cacheDisabled: true });

  await before?.(page);
  await page.goto('/');
  // Check at every frame, because a locator only checks every half second.
  const waiting = await page.waitForFunction((usable) => {
    const ids = [usable, 'loading-animation-screen'];
    const [control, splash] = ids.map((id) => document.querySelector(`[data-testid="${id}"]`));
    if (!control || splash) return undefined;

    const scripts = performance
      .getEntriesByType('resource')
      .filter((entry) => entry.name.endsWith('.js')) as PerformanceResourceTiming[];
    return {
      milliseconds: performance.now(),
      kilobytes: scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1000,
    };
  }, usable);
  const measured = (await waiting.jsonValue()) as Start;
  await after?.(page);
  await page.close();
  return measured;
}
