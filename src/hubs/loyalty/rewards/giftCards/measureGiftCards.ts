import { spacingScale } from 'design/theme/spacingScale';

export const GIFT_CARD_MAX_WIDTH = 222;

/**
 * Cards have their full width if more than two fit. In a narrower window, two cards share the
 * width. With large text they do not, because words would break on narrower cards.
 */
export function measureGiftCards(windowWidth: number, hasLargeText = false) {
  const { l: margin, m: gap } = spacingScale;
  const room = windowWidth - 2 * margin + gap;
  const numberOfTilesOnDisplay = Math.max(hasLargeText ? 1 : 2, room / (GIFT_CARD_MAX_WIDTH + gap));
  return { numberOfTilesOnDisplay, width: room / numberOfTilesOnDisplay - gap };
}
