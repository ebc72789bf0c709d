import loader from 'assets/icons/loader-circle.svg';
import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { createIcon, ThemedIcon } from 'design/icons';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

const HubSpinner = createIcon(loader);

type Props = {
  size?: number;
  /** In milliseconds. */
  turnDuration?: number;
};

/** Rendered while the hub is busy. Does not turn if the customer has turned on reduced motion. */
export function HubActivitySpinner({ size = 32, turnDuration = 2000 }: Props) {
  const isMotionReduced = useIsMotionReduced();
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isMotionReduced) return;
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: turnDuration,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
        isInteraction: false,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [isMotionReduced, turn, turnDuration]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }} testID="hub-activation-spinner">
      <ThemedIcon Icon={HubSpinner} size={size} state="iconPrimary" />
    </Animated.View>
  );
}
