import { useAppSelector } from 'core/store';
import { useGlide } from 'design/motion/useGlide';
import { Animated, type ViewProps } from 'react-native';

type Props = Pick<ViewProps, 'children' | 'style'>;

/** Moves from 0 to each new target; at once for those who have asked for less movement. */
export function useGentleGlide(target: number, duration: number) {
  const isStill = useAppSelector(({ appStatus }) => appStatus.isReduceMotionsEnabled);
  return useGlide(target, isStill ? 0 : duration);
}

/** Keeps its place while it is faded out, so that nothing around it jumps. */
export function FadeAnimationWrapper({
  isVisible,
  style,
  children,
}: Props & { isVisible: boolean }) {
  const opacity = useGentleGlide(isVisible ? 1 : 0, 500);
  return (
    <Animated.View aria-hidden={!isVisible} style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
}

export function SlideDownAnimationWrapper({ style, children }: Props) {
  const arrival = useGentleGlide(1, 300);
  const translateY = arrival.interpolate({ inputRange: [0, 1], outputRange: [-40, 0] });
  return <Animated.View style={[style, { transform: [{ translateY }] }]}>{children}</Animated.View>;
}
