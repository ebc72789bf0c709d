import { useTheme, useWindowSize } from 'design/theme';

/** How far a carousel moves for one tile: the width between the page's margins, and a gap. */
export function useTileWidthForSnapInterval() {
  const { spacing } = useTheme();
  return useWindowSize().width - 2 * spacing.l + spacing.xxs + spacing.m;
}
