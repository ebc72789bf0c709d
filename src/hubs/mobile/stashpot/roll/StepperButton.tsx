import { type IconDrawing, ThemedIcon } from 'design/icons';
import { Pressable } from 'design/press';
import { useState } from 'react';
import { Animated, Platform } from 'react-native';

type Props = {
  Icon: IconDrawing;
  label: string;
  /** Undefined at the end of the range. */
  onPress?: () => void;
  testID: string;
};

export function StepperButton({ Icon, label, onPress, testID }: Props) {
  const [scale] = useState(() => new Animated.Value(1));
  const springTo = (toValue: number) => () =>
    Animated.spring(scale, { toValue, useNativeDriver: Platform.OS !== 'web' }).start();

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={!onPress}
      onPress={onPress}
      onPressIn={onPress && springTo(0.9)}
      onPressOut={springTo(1)}
      testID={testID}
    >
      <Animated.View style={{ transform: [{ scale }] }}>
        <ThemedIcon Icon={Icon} size={48} state={onPress ? 'iconPrimary' : 'paused'} />
      </Animated.View>
    </Pressable>
  );
}
