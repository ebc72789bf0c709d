import { useTheme } from 'design/theme';
import { useCarouselTileWidth } from './useCarouselTileWidth';

/** Returns the distance from one tile to the next: the tile width plus the gap. */
export const useTileWidthForSnapInterval = () => useCarouselTileWidth() + useTheme().spacing.m;
