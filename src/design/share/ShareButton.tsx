import { components } from 'config/copy/components';
import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import { palette } from 'design/theme';
import { showToast } from 'design/toast';
import { shareSheet } from 'platform/shareSheet';
import { GradientShare } from './GradientShare';

type Props = Omit<PressableWithAnalyticsProps, 'children' | 'onPress'> & {
  shareOptions: { message: string };
  onShareDismiss?: () => void;
  onShareSuccess?: (outcome: 'offered' | 'copied') => void;
  onShareError?: (failure: unknown) => void;
  size?: number;
};

/**
 * Renders a button that opens the phone's share sheet with a message. If there is no share sheet,
 * pressing the button copies the message.
 */
export function ShareButton({
  shareOptions,
  onShareDismiss,
  onShareSuccess,
  onShareError,
  size = 24,
  ...pressable
}: Props) {
  async function share() {
    try {
      const outcome = await shareSheet.shareText(shareOptions.message);
      if (outcome === 'dismissed') return onShareDismiss?.();
      if (outcome === 'copied') showToast(components.shareButton.copiedInstead);
      onShareSuccess?.(outcome);
    } catch (failure) {
      onShareError?.(failure);
    }
  }

  return (
    <PressableWithAnalytics
      accessibilityRole="button"
      importantForAccessibility="yes"
      opacity
      testID="share-button"
      {...pressable}
      onPress={share}
    >
      <GradientShare size={size} color={palette.grey70} />
    </PressableWithAnalytics>
  );
}
