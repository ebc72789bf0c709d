import { ThemedIcon } from 'design/icons';
import { palette, useFontScale } from 'design/theme';
import { StyleSheet, View } from 'react-native';
import type { StatusDot } from './statusDots';

const RING = 2;

type Props = StatusDot & { iconSize?: number; isScalable?: boolean };

/** Renders a coloured disc with a white border and an icon. */
export function CircularGradient({ fill, icon, iconColor, iconSize = 24, isScalable }: Props) {
  const fontScale = useFontScale();
  const scale = isScalable ? fontScale : 1;
  const side = (iconSize + 2 * RING) * scale;
  const disc = { width: side, height: side, borderRadius: side / 2, borderWidth: RING * scale };

  return (
    <View style={[styles.disc, disc, { backgroundColor: palette[fill] }]} testID="status-dot">
      {icon && (
        // Divides by the font scale, because a scalable icon multiplies its size by the font scale.
        // The icon then grows only if the disc does.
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
