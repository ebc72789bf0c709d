import { Button } from 'design/buttons';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useStunt } from '../shared/useStunt';

const quarters = [0, 0.25, 0.5, 0.75, 1];

/** Sometimes the button spirals into a black hole before it applies the settings. */
export function ApplyButton({ disabled, onPress }: { disabled: boolean; onPress(): void }) {
  const styles = useThemedStyles(createStyles);
  const { progress, press } = useStunt({ chance: 8, duration: 2000 }, onPress);

  const flight = useAnimatedStyle(() => ({
    transform: [
      { rotate: `${progress.get() * 360}deg` },
      { translateY: interpolate(progress.get(), quarters, [0, -25, -50, -75, -200]) },
      { translateX: interpolate(progress.get(), quarters, [0, -50, 0, 50, 0]) },
      { scale: 1 - progress.get() },
    ],
  }));
  const swelling = useAnimatedStyle(() => {
    const size = interpolate(progress.get(), [0, 0.99, 1], [0, 1, 0]);
    return { opacity: size, transform: [{ scale: size }] };
  });

  return (
    <View>
      <Animated.View style={[styles.hole, swelling]} />
      <Animated.View style={flight}>
        <Button text="Apply" disabled={disabled} onPress={press} />
      </Animated.View>
    </View>
  );
}

const createStyles = themed(({ colors }) => ({
  hole: {
    position: 'absolute',
    bottom: 100,
    right: 200,
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: colors.black,
    pointerEvents: 'none',
  },
}));
