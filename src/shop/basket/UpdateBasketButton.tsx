import { components } from 'config/copy/components';
import { SpinnerOverlayButton } from 'design/spinners';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import type { BasketChange } from './readBasket';
import type { BasketUpdate } from './useUpdateBasket';

type Props = BasketChange & {
  update: BasketUpdate;
  text: string;
  type: 'primary' | 'secondary';
  analyticsElement: string;
  /**
   * If true, a press sends no update. It still calls `onPress`, which can show that no option is
   * selected.
   */
  disabled?: boolean;
  onPress?: () => void;
};

export function UpdateBasketButton({
  basketAction,
  modifications,
  update: { send, isPending, isChecking, errorMessage },
  text,
  disabled = false,
  onPress,
  ...button
}: Props) {
  const styles = useThemedStyles(createStyles);

  function press() {
    onPress?.();
    if (!disabled) send({ basketAction, modifications }, text);
  }

  return (
    <View style={styles.block}>
      {errorMessage && (
        <Text
          type="body1"
          center
          accessibilityRole="alert"
          style={styles.error}
          testID="update-basket-error"
        >
          {errorMessage}
        </Text>
      )}
      <SpinnerOverlayButton
        {...button}
        text={text}
        isActive={isPending}
        activeText={isChecking ? components.productOptionsSelection.checking : ''}
        onPress={press}
        testID="update-basket-button"
      />
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  // Cancels the button's own margins, so that it aligns with the cards.
  block: { gap: spacing.s, marginVertical: spacing.s, marginHorizontal: -spacing.s },
  error: { color: colors.negativeDark },
}));
