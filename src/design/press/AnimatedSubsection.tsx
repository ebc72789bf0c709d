import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useComingIntoView } from './useComingIntoView';

const DISTANCE = 100;
// On Android, a block fades in before it moves up. Elsewhere, it does both at the same time.
const showsAtRest = Platform.OS === 'android';

function createEntry() {
  const rise = new Animated.Value(0);
  const grow = new Animated.Value(0);
  // VoiceOver skips fully transparent views, so it would never reach the blocks further down.
  const fade = new Animated.Value(0.02);
  const finish = (part: Animated.Value, duration: number, easing?: (time: number) => number) =>
    Animated.timing(part, {
      toValue: 1,
      duration,
      easing,
      useNativeDriver: Platform.OS !== 'web',
    }).start();

  return {
    style: {
      opacity: fade,
      transform: [
        { translateY: rise.interpolate({ inputRange: [0, 1], outputRange: [DISTANCE, 0] }) },
        { scale: grow.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] }) },
      ],
    },
    show: () => finish(fade, 400),
    lift() {
      finish(rise, 800, Easing.out(Easing.cubic));
      finish(grow, 800);
    },
  };
}

/** Renders a block slightly lower until it scrolls into view, and then moves it up into place. */
export function AnimatedSubsection({
  style,
  ...props
}: Omit<ComponentProps<typeof Animated.View>, 'onLayout'>) {
  const isMotionReduced = useIsMotionReduced();
  const { isInView, block } = useComingIntoView(DISTANCE);
  const [entry] = useState(createEntry);

  useEffect(() => {
    if (isInView) entry.lift();
    if (isInView || showsAtRest) entry.show();
  }, [isInView, entry]);

  return <Animated.View {...props} {...block} style={[style, !isMotionReduced && entry.style]} />;
}
