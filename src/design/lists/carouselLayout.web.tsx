import { spacingScale } from 'design/theme';
import { View, type ViewProps, type ViewStyle } from 'react-native';

const sides = spacingScale.l;
const edges = spacingScale.s;

/** At the tab key, browsers leave a tile at the edge where it is, mostly out of sight. */
function showWhole({ target }: { target: unknown }) {
  // Under a finger it has to stay, so that the press meets it.
  if (target instanceof HTMLElement && target.matches(':focus-visible')) {
    target.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  }
}

const TileCell = ({ style, ...cell }: ViewProps) => (
  <View {...cell} onFocus={showWhole} style={[style, tile]} />
);

const tile = { scrollSnapAlign: 'start' } as ViewStyle;

// A browser cuts off what stands out of a scrolling list, so the list itself reaches further. The
// tiles still come to rest, and take the focus, where they would without that.
export const standOut = {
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
  // Leaves the gap to the tile before in sight.
  scrollPaddingLeft: sides + spacingScale.m,
} as ViewStyle;

/** Browsers snap to the tiles themselves, wherever they stand. */
export const snapBy = (_interval: number) => ({ style: [standOut.style, snapping] });
