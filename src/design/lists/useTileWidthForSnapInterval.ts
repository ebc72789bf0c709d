import { useTheme } from 'design/theme';
import { useCarouselTileWidth } from './useCarouselTileWidth';

/** How far a carousel moves for one tile: its width, and a gap. */
export const useTileWidthForSnapInterval = () => useCarouselTileWidth() + useTheme().spacing.m;
