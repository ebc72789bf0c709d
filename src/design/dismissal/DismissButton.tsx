import { alerts } from 'config/copy/alerts';
import { components } from 'config/copy/components';
import { Cross, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics, useSectionCtx } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { showAlert } from 'platform/alert';
import { useDismissable } from './Dismissable';

type Props = {
  /** Names the dismissed item for analytics. */
  analyticsElement: string;
  /** Called after the customer has confirmed. */
  onPress?: () => void;
};

const texts = alerts.dismissCustomerGuidanceTiles;

/** Renders a cross in the corner of a tile. Asks for confirmation before it dismisses the tile. */
export function DismissButton({ analyticsElement, onPress }: Props) {
  const styles = useThemedStyles(createStyles);
  const { trackSectionAction } = useSectionCtx();
  const dismissable = useDismissable();

  function dismiss() {
    trackSectionAction(`${analyticsElement}-dismiss-confirm`);
    dismissable?.dismiss();
    onPress?.();
  }

  const ask = () =>
    showAlert(texts.title, texts.subText, [
      { text: texts.cancelButtonText, style: 'cancel' },
      { text: texts.confirmButtonText, style: 'destructive', onPress: dismiss },
    ]);

  return (
    <PressableWithAnalytics
      {...components.customerGuidanceDismissalButton}
      analyticsElement={`${analyticsElement}-dismiss-press`}
      onPress={ask}
      opacity
      style={styles.corner}
      testID={`${analyticsElement}-dismiss-button`}
    >
      <ThemedIcon Icon={Cross} size={24} />
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ shadows, spacing }) => ({
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: spacing.m,
    // Android stacks views by elevation, so the tile would hide a cross with a lower one.
    elevation: shadows.tile.elevation + 1,
  },
}));
