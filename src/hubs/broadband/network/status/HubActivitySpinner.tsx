import loader from 'assets/icons/loader-circle.svg';
import { createIcon, ThemedIcon } from 'design/icons';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

const HubSpinner = createIcon(loader);

/** Turns for as long as the hub is busy. */
export function HubActivitySpinner({ size = 32 }: { size?: number }) {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 2000,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
        isInteraction: false,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }} testID="hub-activation-spinner">
      <ThemedIcon Icon={HubSpinner} size={size} state="iconPrimary" />
    </Animated.View>
  );
}
