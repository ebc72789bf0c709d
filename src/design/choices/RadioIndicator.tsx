import { themed, useTheme, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

type Props = { isSelected: boolean; isInError: boolean; isBesideImage: boolean };

export function RadioIndicator({ isSelected, isInError, isBesideImage }: Props) {
  const { indicator, mediaIndicator } = useTheme().form.radioList;
  const styles = useThemedStyles(createStyles);
  const { width, innerWidth } = isBesideImage ? mediaIndicator : indicator;

  return (
    <View style={[styles.ring, circle(width), isInError && styles.ringInError]}>
      {isSelected && <View style={[styles.dot, circle(innerWidth)]} />}
    </View>
  );
}

const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const createStyles = themed(({ colors, form: { radioList }, spacing }) => ({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: spacing.m,
    borderWidth: radioList.indicator.borderWidth,
    borderColor: radioList.indicator.selectedColor,
  },
  ringInError: { borderColor: colors.negative },
  dot: { backgroundColor: radioList.indicator.selectedColor },
}));
