import { CrossInCircle, ThemedIcon } from 'design/icons';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

type Props = { text: string; testID?: string };

/** Renders why a choice is not accepted. Screen readers announce it. */
export function ErrorMessage({ text, testID }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.row} testID={testID}>
      <ThemedIcon Icon={CrossInCircle} size={16} state="negative" />
      <Text type="body2" accessibilityRole="alert" style={styles.message}>
        {text}
      </Text>
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  message: { flex: 1, color: colors.negative },
}));
