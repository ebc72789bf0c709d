import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { LinearGradient } from 'design/gradient';
import { gradients, themed, useThemedStyles, useWindowSize } from 'design/theme';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Box = { height: number; width?: number; style?: StyleProp<ViewStyle> };

const sweep = {
  toValue: 1,
  duration: 2000,
  useNativeDriver: Platform.OS !== 'web',
  // An endless animation must not count as an interaction, because focus changes in browsers wait
  // until all interactions have ended.
  isInteraction: false,
};

/** Renders an animated placeholder until the content has loaded. */
export const Shimmer = ({
  isLoading,
  children,
  ...box
}: PropsWithChildren<Box & { isLoading: boolean }>) =>
  isLoading ? <Placeholder {...box} /> : children;

function Placeholder({ height, width, style }: Box) {
  const styles = useThemedStyles(createStyles);
  const isMotionReduced = useIsMotionReduced();
  const { width: windowWidth } = useWindowSize();
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // At 0, the moving band is outside the box.
    progress.setValue(0);
    if (isMotionReduced) return;
    const sweeping = Animated.loop(Animated.timing(progress, sweep));
    sweeping.start();
    return () => sweeping.stop();
  }, [isMotionReduced, progress]);

  const distance = width ?? windowWidth;
  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-distance, distance],
  });

  return (
    <View
      accessible
      accessibilityLabel="loading"
      accessibilityRole="progressbar"
      style={[styles.box, { height }, width === undefined ? styles.wide : { width }, style]}
      testID="shimmer-container"
    >
      <Animated.View
        style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}
        testID="shimmer-animation"
      >
        <LinearGradient
          colors={gradients.shimmerGradient}
          start={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
}

const createStyles = themed(({ colors }) => ({
  box: { backgroundColor: colors.grey5, borderRadius: 8, overflow: 'hidden' },
  wide: { flex: 1 },
}));
