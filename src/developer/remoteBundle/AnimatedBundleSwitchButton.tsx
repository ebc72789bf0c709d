import { Button } from 'design/buttons';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useStunt } from '../shared/useStunt';

type Props = { input: string; switchBundle(): void };

/** Sometimes the button jumps and turns two somersaults before it loads the bundle. */
export function AnimatedBundleSwitchButton({ input, switchBundle }: Props) {
  const { progress, press } = useStunt({ chance: 22, duration: 1500 }, switchBundle);

  const leap = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(progress.get(), [0, 0.25, 1], [0, -100, -250]) },
      { rotate: `${progress.get() * 720}deg` },
      { scale: interpolate(progress.get(), [0, 0.5, 1], [1, 0.25, 1]) },
    ],
  }));

  return (
    <Animated.View style={leap}>
      <Button text="Load bundle by PR number" disabled={!input} onPress={press} testID="test-id" />
    </Animated.View>
  );
}
