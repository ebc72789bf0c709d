import { type IconDrawing, ThemedIcon } from 'design/icons';
import { Text } from 'design/text';
import { type TextVariant, themed, useFontScale, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Status } from '../model';
import { CircularGradient } from './CircularGradient';
import { getDeviceIconStatus } from './statusDots';

export type IconWithStatusProps = {
  icon?: IconDrawing;
  iconSize?: number;
  /** A rendered picture, such as an avatar, in place of `icon`. */
  image?: ReactNode;
  status?: Status;
  statusIconStyle?: StyleProp<ViewStyle>;
  /** True if the status dot grows with the font size. */
  isScalable?: boolean;
  subtitle?: string;
  subtitleType?: TextVariant;
  subtitleNumberOfLines?: number;
  isSubtitlePII?: boolean;
};

/** Renders the picture of a device, hub, pod or profile, with its status dot. */
export function IconWithStatus({
  icon,
  iconSize = 32,
  image,
  status,
  statusIconStyle,
  isScalable = false,
  subtitle,
  subtitleType = 'body1',
  subtitleNumberOfLines = 1,
  isSubtitlePII = false,
}: IconWithStatusProps) {
  const styles = useThemedStyles(createStyles);
  const fontScale = useFontScale();
  const scale = isScalable ? fontScale : 1;
  const dot = status && getDeviceIconStatus(status);
  const iconState = status?.includes('offline') ? 'paused' : 'default';

  return (
    <View style={styles.column}>
      <View>
        {icon && <ThemedIcon Icon={icon} size={iconSize} state={iconState} />}
        {image}
        {dot && (
          <View style={[styles.dot, { bottom: -8 * scale, right: -11 * scale }, statusIconStyle]}>
            <CircularGradient {...dot} isScalable={isScalable} />
          </View>
        )}
      </View>
      {!!subtitle && (
        <Text
          type={subtitleType}
          style={styles.subtitle}
          numberOfLines={subtitleNumberOfLines}
          isPII={isSubtitlePII}
        >
          {subtitle}
        </Text>
      )}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  column: { alignItems: 'center' },
  dot: { position: 'absolute' },
  subtitle: { marginTop: spacing.m, textAlign: 'center' },
}));
