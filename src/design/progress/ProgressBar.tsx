import { LinearGradient } from 'design/gradient';
import { type GradientName, gradients, leftToRight, themed, useThemedStyles } from 'design/theme';
import { useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import type { useDefaultProgressBarAnimation } from './useDefaultProgressBarAnimation';

type Props = {
  width: ReturnType<typeof useDefaultProgressBarAnimation>;
  /** Fills the bar with a gradient. Its last colour only appears when the bar is full. */
  gradient?: GradientName;
  foregroundStyle?: StyleProp<ViewStyle>;
  backgroundStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export function ProgressBar({
  width,
  gradient,
  foregroundStyle,
  backgroundStyle,
  testID = 'progress-bar',
}: Props) {
  const styles = useThemedStyles(createStyles);
  const [trackWidth, setTrackWidth] = useState(0);

  return (
    <View
      onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
      style={[styles.track, gradient ? styles.gradientTrack : styles.plainTrack, backgroundStyle]}
      testID={testID}
    >
      {gradient && <View style={styles.line} />}
      <Animated.View
        style={[
          styles.fill,
          gradient ? styles.gradientFill : styles.plainFill,
          foregroundStyle,
          { width },
        ]}
        testID={`${testID}-inner`}
      >
        {gradient && (
          <LinearGradient
            colors={gradients[gradient]}
            {...leftToRight}
            style={{ width: trackWidth, height: '100%' }}
          />
        )}
      </Animated.View>
    </View>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  track: { height: 8, justifyContent: 'center' },
  plainTrack: {
    width: '100%',
    overflow: 'hidden',
    borderRadius: 5,
    backgroundColor: colors.grey10,
  },
  gradientTrack: { marginHorizontal: spacing.s },
  line: {
    position: 'absolute',
    width: '100%',
    height: 2,
    borderRadius: borders.borderRadius.pill,
    backgroundColor: colors.grey20,
  },
  fill: { borderRadius: 5, overflow: 'hidden' },
  plainFill: { height: '100%', backgroundColor: colors.iconPrimary },
  gradientFill: { height: '80%' },
}));
