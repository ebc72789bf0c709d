import type { BrowserContext } from '@playwright/test';

/** Returns the milliseconds from the press of a button to the first frame that shows it pressed. */
export async function timePress(visitor: BrowserContext) {
  const page = await visitor.newPage();
  await page.goto('/?group=buttons');
  const button = page.getByRole('button').first();
  await button.hover();
  const painted = await button.evaluateHandle((element) => ({
    milliseconds: new Promise<number>((resolve) => {
      let start = 0;
      element.addEventListener('mousedown', ({ timeStamp }) => {
        start = timeStamp;
      });
      // Wait for two frames. The first one contains the change, and the second one starts after the
      // first has been painted.
      new MutationObserver(() =>
        requestAnimationFrame(() =>
          requestAnimationFrame(() => resolve(performance.now() - start)),
        ),
      ).observe(element, { attributeFilter: ['style'] });
    }),
  }));
  await page.mouse.down();
  const milliseconds = await painted.evaluate((press) => press.milliseconds);
  await page.close();
  return milliseconds;
}
