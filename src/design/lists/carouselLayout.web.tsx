import { spacingScale } from 'design/theme';
import { View, type ViewProps, type ViewStyle } from 'react-native';

const sides = spacingScale.l;
const edges = spacingScale.s;

// A browser cuts off what stands out of a scrolling list, so the list itself reaches further. The
// tiles still come to rest, and take the focus, where they would without that.
export const standOut = {
  style: {
    marginHorizontal: -sides,
    marginVertical: -edges,
    scrollPaddingLeft: sides,
    scrollPaddingRight: sides,
  } as ViewStyle,
  contentContainerStyle: { paddingHorizontal: sides, paddingVertical: edges },
};

const tile = { scrollSnapAlign: 'start' } as ViewStyle;

const TileCell = ({ style, ...cell }: ViewProps) => <View {...cell} style={[style, tile]} />;

const snapping = {
  scrollSnapType: 'x mandatory',
  // Leaves the gap to the tile before in sight.
  scrollPaddingLeft: sides + spacingScale.m,
} as ViewStyle;

/** Browsers snap to the tiles themselves, wherever they stand. */
export const snapBy = (_interval: number) => ({
  CellRendererComponent: TileCell,
  style: [standOut.style, snapping],
});
