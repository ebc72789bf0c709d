import { useTheme, useWindowSize } from 'design/theme';

/** The width of a tile that fills the page between its margins, with the next one just in sight. */
export function useCarouselTileWidth() {
  const { spacing } = useTheme();
  return useWindowSize().width - 2 * spacing.l + spacing.xxs;
}
