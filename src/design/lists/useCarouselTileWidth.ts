import { useTheme, useWindowSize } from 'design/theme';

/** Returns a tile width that fills the page and leaves the next tile just visible. */
export function useCarouselTileWidth() {
  const { spacing } = useTheme();
  return useWindowSize().width - 2 * spacing.l + spacing.xxs;
}
