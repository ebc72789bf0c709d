import { components } from 'config/copy/components';
import { Eye, EyeOff, ThemedIcon } from 'design/icons';
import { Pressable } from 'design/press/Pressable';
import { themed, useThemedStyles } from 'design/theme';

type Props = { title?: string; isMasked: boolean; onPress: () => void };

/** Renders the button that shows and hides the text in a password field. */
export function RevealButton({ title = '', isMasked, onPress }: Props) {
  const styles = useThemedStyles(createStyles);
  const { show, hide } = components.secureText;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${isMasked ? show : hide} ${title}`.trim()}
      onPress={onPress}
      style={styles.button}
    >
      <ThemedIcon Icon={isMasked ? Eye : EyeOff} size={24} />
    </Pressable>
  );
}

const createStyles = themed(({ spacing }) => ({
  button: { marginRight: spacing.s, padding: spacing.sm },
}));
