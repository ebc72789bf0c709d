import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { useAnimatedNumber } from 'design/motion/useAnimatedNumber';
import { Animated, type ViewProps } from 'react-native';

type Props = Pick<ViewProps, 'children' | 'style'>;

/**
 * Animates from 0 to the target, and to the new target whenever it changes. Skips the animation if
 * the customer prefers reduced motion.
 */
export function useReducibleAnimation(target: number, duration: number) {
  const isMotionReduced = useIsMotionReduced();
  return useAnimatedNumber(target, isMotionReduced ? 0 : duration);
}

/**
 * Fades its children in and out. They keep their space while hidden, so that the layout does not
 * jump.
 */
export function FadeAnimationWrapper({
  isVisible,
  style,
  children,
}: Props & { isVisible: boolean }) {
  const opacity = useReducibleAnimation(isVisible ? 1 : 0, 500);
  return (
    <Animated.View aria-hidden={!isVisible} style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
}

export function SlideDownAnimationWrapper({ style, children }: Props) {
  const arrival = useReducibleAnimation(1, 300);
  const translateY = arrival.interpolate({ inputRange: [0, 1], outputRange: [-40, 0] });
  return <Animated.View style={[style, { transform: [{ translateY }] }]}>{children}</Animated.View>;
}
