import { spacingScale } from 'design/theme';
import { View, type ViewProps, type ViewStyle } from 'react-native';

const sides = spacingScale.l;
const edges = spacingScale.s;

/**
 * Scrolls a tile into view when the Tab key focuses it, because browsers can leave it mostly
 * hidden.
 */
function scrollIntoView({ target }: { target: unknown }) {
  // Do not scroll when a touch focuses the tile, because the press would then miss the tile.
  if (target instanceof HTMLElement && target.matches(':focus-visible')) {
    target.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  }
}

const TileCell = ({ style, ...cell }: ViewProps) => (
  <View {...cell} onFocus={scrollIntoView} style={[style, tile]} />
);

const tile = { scrollSnapAlign: 'start' } as ViewStyle;

// Browsers cut off tiles that overflow a scrolling list, so the list itself is wider here. The
// scroll padding compensates for the extra width when a tile snaps or takes the focus.
export const allowOverflow = {
  CellRendererComponent: TileCell,
  style: {
    marginHorizontal: -sides,
    marginVertical: -edges,
    scrollPaddingLeft: sides,
    scrollPaddingRight: sides,
  } as ViewStyle,
  contentContainerStyle: { paddingHorizontal: sides, paddingVertical: edges },
};

const snapping = {
  scrollSnapType: 'x mandatory',
  // Keeps the gap to the previous tile visible.
  scrollPaddingLeft: sides + spacingScale.m,
} as ViewStyle;

/**
 * Makes the list snap to the start of a tile. Ignores the interval, because browsers measure the
 * tiles themselves.
 */
export const snapBy = (_interval: number) => ({ style: [allowOverflow.style, snapping] });
