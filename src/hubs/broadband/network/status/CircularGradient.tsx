import { ThemedIcon } from 'design/icons';
import { palette, useFontScale } from 'design/theme';
import { StyleSheet, View } from 'react-native';
import type { StatusDot } from './statusDots';

const RING = 2;

type Props = StatusDot & { iconSize?: number; isScalable?: boolean };

/** A coloured disc in a white ring, with a sign on it. */
export function CircularGradient({ fill, icon, iconColor, iconSize = 24, isScalable }: Props) {
  const fontScale = useFontScale();
  const scale = isScalable ? fontScale : 1;
  const side = (iconSize + 2 * RING) * scale;
  const disc = { width: side, height: side, borderRadius: side / 2, borderWidth: RING * scale };

  return (
    <View style={[styles.disc, disc, { backgroundColor: palette[fill] }]} testID="status-dot">
      {icon && (
        // An icon grows with the text by itself; this one must grow only as its disc does.
        <ThemedIcon
          Icon={icon}
          size={(iconSize * scale) / fontScale}
          state={iconColor}
          isScalable
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderColor: palette.white },
});
