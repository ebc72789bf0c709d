import { components } from 'config/copy/components';

/**
 * For example "Item 1 of 3. Pick a day. We do the rest." The full stops make screen readers pause.
 */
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
