import { CrossInCircle, ThemedIcon } from 'design/icons';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = { text: string; state?: 'regular' | 'error'; viewStyle?: StyleProp<ViewStyle> };

/** Renders the help or error message of a field. Screen readers announce each new message. */
export function ValidationText({ text, state = 'error', viewStyle }: Props) {
  const styles = useThemedStyles(createStyles);
  const isError = state === 'error';

  return (
    <View style={[styles.row, viewStyle]}>
      {isError && (
        <ThemedIcon Icon={CrossInCircle} size={16} state="error" viewStyle={styles.cross} />
      )}
      <Text
        type="body2"
        accessibilityRole="alert"
        style={[styles.text, isError && styles.errorText]}
      >
        {text}
      </Text>
    </View>
  );
}

const createStyles = themed(({ colors, form: { outlinedTextInput }, spacing }) => ({
  row: { flexDirection: 'row', marginTop: spacing.s },
  cross: { marginTop: 4 },
  text: {
    flex: 1,
    marginBottom: spacing.m,
    marginLeft: spacing.ssm,
    marginRight: outlinedTextInput.outlineWidth + outlinedTextInput.outlineGap,
    color: colors.grey70,
  },
  errorText: { color: colors.negativeDark },
}));
