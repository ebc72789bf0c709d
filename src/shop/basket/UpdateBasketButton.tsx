import { SpinnerOverlayButton } from 'design/spinners';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import type { BasketChange } from './readBasket';

type Props = BasketChange & {
  update: {
    send(change: BasketChange): void;
    isPending: boolean;
    isError: boolean;
    message?: string;
  };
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
  update: { send, isPending, isError, message },
  disabled = false,
  onPress,
  ...button
}: Props) {
  const styles = useThemedStyles(createStyles);

  function press() {
    onPress?.();
    if (!disabled) send({ basketAction, modifications });
  }

  return (
    <View style={styles.block}>
      {message && (
        <Text
          type="body1"
          center
          accessibilityRole="alert"
          style={isError && styles.error}
          testID={isError ? 'update-basket-error' : 'update-basket-message'}
        >
          {message}
        </Text>
      )}
      <SpinnerOverlayButton
        {...button}
        isActive={isPending}
        activeText=""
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
