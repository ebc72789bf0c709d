import { mobile } from 'config/copy/mobile';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';

/** Explains a long wait for the result of a roll. */
export function CheckingText() {
  const styles = useThemedStyles(createStyles);
  return (
    <Text
      type="body2"
      center
      accessibilityLiveRegion="polite"
      style={styles.text}
      testID="checking-text"
    >
      {mobile.stashpotRollData.checking}
    </Text>
  );
}

const createStyles = themed(({ spacing }) => ({
  text: { marginHorizontal: spacing.l, marginBottom: spacing.m },
}));
