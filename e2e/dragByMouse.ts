import type { Locator } from '@playwright/test';

/** Drags an element from its middle, by this distance in points. */
export async function dragByMouse(element: Locator, { x = 0, y = 0 }) {
  const { mouse } = element.page();
  await element.hover();
  const box = await element.boundingBox();
  if (!box) throw new Error(`${element} is not visible`);
  await mouse.down();
  await mouse.move(box.x + box.width / 2 + x, box.y + box.height / 2 + y, { steps: 10 });
  await mouse.up();
}
