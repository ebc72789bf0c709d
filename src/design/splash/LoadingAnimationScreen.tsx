import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { Logo } from 'design/images/Logo';
import { themed, useThemedStyles } from 'design/theme';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Platform, View } from 'react-native';
import { useAnimatedLoadingValues } from './useAnimatedLoadingValues';

type Props = {
  /** Keeps the logo at its start position. */
  isPlaceholder?: boolean;
  setIsAnimationFinished?: (isFinished: boolean) => void;
};

const movement = {
  toValue: 1,
  duration: 500,
  delay: Platform.OS === 'android' ? 500 : 0,
  useNativeDriver: true,
};

/** Covers the screen with the logo, then moves the logo to its position in the header. */
export function LoadingAnimationScreen({ isPlaceholder = false, setIsAnimationFinished }: Props) {
  const styles = useThemedStyles(createStyles);
  const { width, top } = useAnimatedLoadingValues();
  const isMotionReduced = useIsMotionReduced();
  const [progress] = useState(() => new Animated.Value(0));
  const finish = useEffectEvent(() => setIsAnimationFinished?.(true));

  useEffect(() => {
    if (isPlaceholder) return;
    // Skip the animation in browsers, so that customers who reload a page see its content at once.
    if (isMotionReduced || Platform.OS === 'web') return finish();
    const moving = Animated.timing(progress, movement);
    moving.start(({ finished }) => finished && finish());
    return () => moving.stop();
  }, [isPlaceholder, isMotionReduced, progress]);

  const interpolateBetween = (start: number, end: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  const transform = [
    { translateY: interpolateBetween(0, top.end - top.start) },
    { scale: interpolateBetween(1, width.end / width.start) },
  ];

  return (
    <View style={styles.screen} testID="loading-animation-screen">
      <Animated.View
        style={[styles.holder, { top: top.start, width: width.start, transform }]}
        testID="orvo-logo-img-wrapper"
      >
        <Logo style={styles.logo} />
      </Animated.View>
    </View>
  );
}

const createStyles = themed(({ colors, header }) => ({
  screen: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    backgroundColor: colors.mainBackground,
  },
  holder: { position: 'absolute', transformOrigin: 'top' },
  logo: { width: '100%', height: 'auto', aspectRatio: header.logo.aspectRatio },
}));
