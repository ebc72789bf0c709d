import { components } from 'config/copy/components';

/** A copy of the item that tells its place in the list. The item itself may be frozen. */
export const applyItemCountToAccessibilityHint = <Item extends object>(
  item: Item,
  index: number,
  items: readonly Item[],
): Item & { accessibilityHint: string } =>
  Object.assign(Object.create(Object.getPrototypeOf(item)), item, {
    accessibilityHint: components.genericCarousel.itemCountText(index, items.length),
  });
