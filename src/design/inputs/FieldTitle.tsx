import { Text } from 'design/text';
import { themed, useFontScale, useTheme, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

type Props = { id?: string; title: string; isInError: boolean };

/** Renders the title above a field. Its last line overlaps the field's outline. */
export function FieldTitle({ id, title, isInError }: Props) {
  const { textVariants, typography } = useTheme();
  const styles = useThemedStyles(createStyles);
  const { largeFontScale } = typography.threshold;
  const lineHeight = textVariants.body2.lineHeight * Math.min(useFontScale(), largeFontScale);

  return (
    <View style={[styles.title, { marginBottom: -0.4 * lineHeight }]}>
      <Text
        type="body2"
        maxFontSizeMultiplier={largeFontScale}
        nativeID={id}
        style={isInError && styles.inError}
      >
        {title}
      </Text>
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  title: {
    zIndex: 1,
    alignSelf: 'flex-start',
    marginHorizontal: spacing.s,
    paddingHorizontal: spacing.s,
    backgroundColor: colors.mainBackground,
    pointerEvents: 'none',
  },
  inError: { color: colors.negativeDark },
}));
