import { ThemedIcon, Tick } from 'design/icons';
import { useAnimatedNumber } from 'design/motion/useAnimatedNumber';
import { Pressable } from 'design/press/Pressable';
import { pressInBrowser } from 'design/press/pressInBrowser';
import { themed, useThemedStyles } from 'design/theme';
import { useState } from 'react';
import {
  type AccessibilityProps,
  Animated,
  Platform,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

type Props = Pick<AccessibilityProps, 'accessibilityLabel' | 'importantForAccessibility'> & {
  onChange: (isChecked: boolean) => void;
  initialValue?: boolean;
  /** Overrides the checkbox's own state. */
  value?: boolean;
  /** How long the tick takes to fade in, in seconds. */
  animatedDuration?: number;
  viewStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export function CheckBox({
  onChange,
  initialValue = false,
  value,
  animatedDuration = 0.5,
  viewStyle,
  ...rest
}: Props) {
  const styles = useThemedStyles(createStyles);
  const [ownValue, setOwnValue] = useState(initialValue);
  const isChecked = value ?? ownValue;
  const opacity = useAnimatedNumber(isChecked ? 1 : 0, animatedDuration * 1000);

  const press = () => {
    setOwnValue(!isChecked);
    onChange(!isChecked);
  };

  return (
    <Pressable
      {...rest}
      {...pressInBrowser('checkbox')}
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      onPress={press}
      style={({ pressed }) => [styles.area, viewStyle, pressed && styles.pressed]}
    >
      <View style={[styles.box, isChecked && styles.checkedBox]}>
        <Animated.View style={[styles.fill, { opacity }]}>
          <ThemedIcon Icon={Tick} size={16} state="white" />
        </Animated.View>
      </View>
    </Pressable>
  );
}

const createStyles = themed(({ colors }) => ({
  area: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  box: {
    width: 24,
    height: 24,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: Platform.OS === 'ios' ? colors.activeTab : colors.grey70,
    overflow: 'hidden',
  },
  checkedBox: { borderColor: colors.activeTab },
  fill: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.activeTab,
  },
}));
