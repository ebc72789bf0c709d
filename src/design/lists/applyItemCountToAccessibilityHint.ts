import { components } from 'config/copy/components';

/**
 * Returns a copy of the item with its position in the list added to the accessibility hint. The
 * item itself may be frozen, so it is not changed.
 */
export const applyItemCountToAccessibilityHint = <Item extends object>(
  item: Item,
  index: number,
  items: readonly Item[],
): Item & { accessibilityHint: string } =>
  Object.assign(Object.create(Object.getPrototypeOf(item)), item, {
    accessibilityHint: components.genericCarousel.itemCountText(index, items.length),
  });
