import { themed, useThemedStyles } from 'design/theme';
import { fillArray } from 'helpers/values';
import { View } from 'react-native';

type Props = {
  count: number;
  /** Index of the current page, starting at 0. */
  currentIndex: number;
};

/** Renders one dot for each page and highlights the current one. */
export function ScrollDots({ count, currentIndex }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.row} testID="scroll-dots">
      {fillArray(count, (_, index) => (
        <View key={index} style={[styles.dot, index === currentIndex && styles.active]} />
      ))}
    </View>
  );
}

const createStyles = themed(({ buttons, colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 10 },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    marginHorizontal: spacing.s,
    backgroundColor: colors.grey50,
  },
  active: { backgroundColor: buttons.primary.background },
}));
