import { components } from 'config/copy/components';

/** "Item 1 of 3. Pick a day. We do the rest." The stops make a screen reader pause. */
export const getBBSwitchCarouselAccessibilityLabel = (
  index: number,
  count: number,
  heading?: string,
  body?: string,
) =>
  [components.genericCarousel.itemCountText(index, count), heading, body]
    .filter(Boolean)
    .map((part) => (part?.endsWith('.') ? part : `${part}.`))
    .join(' ');
