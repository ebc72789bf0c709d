import { hashKey } from '@tanstack/react-query';
import { SpinnerOverlayButton } from 'design/spinners';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { useEffect } from 'react';
import { View } from 'react-native';
import { type BasketChange, type BasketHandlers, useUpdateBasket } from './useUpdateBasket';

type Props = BasketChange &
  BasketHandlers & {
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
  checkBeforeAdding,
  isMade,
  onSuccessHandler,
  onFailureHandler,
  disabled = false,
  onPress,
  ...button
}: Props) {
  const styles = useThemedStyles(createStyles);
  const change = { basketAction, modifications };
  const handlers = { checkBeforeAdding, isMade, onSuccessHandler, onFailureHandler };
  const { send, isPending, failedChange, errorMessage, reset } = useUpdateBasket(change, handlers);

  // False if the button now offers a different change. That happens if the update succeeded but its
  // response was lost, so the error message no longer applies.
  const hasFailed = hashKey([failedChange]) === hashKey([change]);
  useEffect(() => {
    if (failedChange && !hasFailed) reset();
  }, [failedChange, hasFailed, reset]);

  function press() {
    onPress?.();
    if (!disabled) send();
  }

  return (
    <View style={styles.block}>
      {hasFailed && (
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
