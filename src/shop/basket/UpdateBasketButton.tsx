import { hashKey } from '@tanstack/react-query';
import { components } from 'config/copy/components';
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
    /** Sends nothing, but still takes presses: `onPress` can say what is missing. */
    disabled?: boolean;
    onPress?: () => void;
  };

export function UpdateBasketButton({
  basketAction,
  modifications,
  isSafeToAdd,
  onSuccessHandler,
  onFailureHandler,
  errorMessage = components.productOptionsSelection.updateBasketButton.error,
  disabled = false,
  onPress,
  ...button
}: Props) {
  const styles = useThemedStyles(createStyles);
  const change = { basketAction, modifications };
  const { send, isPending, failed, forgetFailure } = useUpdateBasket(change, {
    isSafeToAdd,
    onSuccessHandler,
    onFailureHandler,
  });

  // If only the answer was lost, the button has turned round, and nothing is left to try again.
  const hasFailed = hashKey([failed]) === hashKey([change]);
  useEffect(() => {
    if (failed && !hasFailed) forgetFailure();
  }, [failed, hasFailed, forgetFailure]);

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
  // Takes back the button's own margins, so that it lines up with the cards.
  block: { gap: spacing.s, marginVertical: spacing.s, marginHorizontal: -spacing.s },
  error: { color: colors.negativeDark },
}));
