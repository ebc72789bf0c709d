import { themed, useTheme, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

export type RadioState = { isSelected: boolean; isError?: boolean; isDisabled?: boolean };

export function Radio({
  isSelected,
  isError,
  isDisabled,
  testID = 'radio',
}: RadioState & { testID?: string }) {
  const { primary, danger, disabled } = useTheme().buttons;
  const styles = useThemedStyles(createStyles);
  const dot = isDisabled ? disabled : primary;
  const ring = isError && !isDisabled ? danger : dot;

  return (
    <View style={[styles.ring, { borderColor: ring.background }]} testID={testID}>
      {isSelected && (
        <View
          style={[styles.dot, { backgroundColor: dot.background }]}
          testID={`${testID}-inner`}
        />
      )}
    </View>
  );
}

const createStyles = themed(({ form: { radioList } }) => {
  const { width, innerWidth } = radioList.mediaIndicator;
  return {
    ring: {
      alignItems: 'center',
      justifyContent: 'center',
      width,
      height: width,
      borderRadius: width / 2,
      borderWidth: radioList.indicator.borderWidth,
    },
    dot: { width: innerWidth, height: innerWidth, borderRadius: innerWidth / 2 },
  };
});
