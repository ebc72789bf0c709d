import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

type Props = { isFocused: boolean; isInError: boolean };

/** Draws an outline around its parent view, and a second one while the field has the focus. */
export function FieldOutline({ isFocused, isInError }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <>
      {isFocused && <View style={[styles.outline, styles.focused]} />}
      <View style={[styles.outline, isInError && styles.inError]} />
    </>
  );
}

const createStyles = themed(({ colors, form: { outlinedTextInput } }) => {
  const { outlineWidth, outlineGap, outlineRadius, focusedOutlineRadius } = outlinedTextInput;
  return {
    outline: {
      position: 'absolute',
      inset: 0,
      borderWidth: outlineWidth,
      borderRadius: outlineRadius,
      borderColor: colors.grey70,
      pointerEvents: 'none',
    },
    focused: {
      inset: -(outlineWidth + outlineGap),
      borderRadius: focusedOutlineRadius,
      borderColor: colors.focusedInputHighlight,
    },
    inError: { borderColor: colors.negativeDark },
  };
});
