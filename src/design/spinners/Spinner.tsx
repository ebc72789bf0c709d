import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { LinearGradient } from 'design/gradient';
import { type GradientName, gradients, leftToRight } from 'design/theme';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, type ColorValue, Easing, StyleSheet } from 'react-native';

type Props = PropsWithChildren<{
  animating: boolean;
  /** The outer diameter in points. */
  size: number;
  gradientStyle: GradientName;
  /** Fills the area inside the ring. */
  backgroundColor: ColorValue;
  testID?: string;
  accessibilityHint?: { animating: string; idle: string } | null;
  fadeIn?: boolean;
}>;

const second = {
  toValue: 1,
  duration: 1000,
  useNativeDriver: false,
  // An endless animation must not count as an interaction, because some code waits until all
  // interactions have ended.
  isInteraction: false,
};

/** Renders a ring that turns once a second, and slows down before it stops. */
export function Spinner({
  animating,
  size,
  gradientStyle,
  backgroundColor,
  testID,
  accessibilityHint = { animating: 'animating', idle: 'idle' },
  fadeIn = true,
  children,
}: Props) {
  const isMotionReduced = useIsMotionReduced();
  const [turn] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isMotionReduced) return opacity.setValue(1);
    const appearsAtOnce = animating && !fadeIn;
    const appearing = Animated.timing(opacity, { ...second, duration: appearsAtOnce ? 0 : 1000 });
    const turning = animating
      ? Animated.loop(Animated.timing(turn, { ...second, easing: Easing.linear }))
      : Animated.timing(turn, { ...second, easing: Easing.out(Easing.ease) });

    turn.setValue(0);
    const motion = Animated.parallel([appearing, turning]);
    motion.start();
    return () => motion.stop();
  }, [animating, fadeIn, isMotionReduced, opacity, turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  const circle = { width: size, height: size, borderRadius: size / 2 };

  return (
    <Animated.View style={[circle, { opacity, transform: [{ rotate }] }]}>
      <LinearGradient
        colors={gradients[gradientStyle]}
        {...leftToRight}
        style={[circle, styles.ring]}
      >
        <Animated.View
          accessibilityHint={accessibilityHint?.[animating ? 'animating' : 'idle']}
          style={[styles.disc, { backgroundColor, borderRadius: size }]}
          testID={testID}
        >
          <Animated.View style={{ opacity, borderRadius: size }}>{children}</Animated.View>
        </Animated.View>
      </LinearGradient>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  ring: { padding: 2 },
  disc: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
