import { components } from 'config/copy/components';

/** Adds the item's position in the list to a copy, because the item itself may be frozen. */
export const applyItemCountToAccessibilityHint = <Item extends object>(
  item: Item,
  index: number,
  items: readonly Item[],
): Item & { accessibilityHint: string } =>
  Object.assign(Object.create(Object.getPrototypeOf(item)), item, {
    accessibilityHint: components.genericCarousel.itemCountText(index, items.length),
  });
