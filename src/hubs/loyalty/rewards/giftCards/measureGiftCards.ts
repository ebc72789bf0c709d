import { spacingScale } from 'design/theme/spacingScale';

export const GIFT_CARD_MAX_WIDTH = 222;

/**
 * Cards have their full width once more than two fit. In a narrower window two share it, unless
 * the text is so large that its words would break.
 */
export function measureGiftCards(windowWidth: number, hasLargeText = false) {
  const { l: margin, m: gap } = spacingScale;
  const room = windowWidth - 2 * margin + gap;
  const numberOfTilesOnDisplay = Math.max(hasLargeText ? 1 : 2, room / (GIFT_CARD_MAX_WIDTH + gap));
  return { numberOfTilesOnDisplay, width: room / numberOfTilesOnDisplay - gap };
}
