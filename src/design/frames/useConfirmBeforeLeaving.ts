import { useNavigation } from '@react-navigation/native';
import { showAlert } from 'platform/alert';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';

type Action = () => void;

/** The alert that asks for confirmation before the customer leaves a modal. */
export type LeaveAlert = {
  displayAlert: boolean;
  title?: string;
  body?: string;
  cancel?: string;
  confirm?: string;
  /** If set, presses on both buttons are tracked in this analytics section. */
  trackedAlertSection?: string;
  onCancel?: Action;
  /** Called after the confirmation if there is no pending action to run. */
  onConfirm?: Action;
};

/**
 * Returns a function that goes back. If `displayAlert` is set, the function asks for confirmation
 * first, and then runs the pending action that it was called with.
 */
export function useConfirmBeforeLeaving({
  displayAlert,
  title = '',
  body,
  cancel = 'Cancel',
  confirm = 'OK',
  trackedAlertSection,
  onCancel,
  onConfirm,
}: LeaveAlert) {
  const navigation = useNavigation();
  const { trackPress } = useAnalytics();

  const choice = (text: string, action?: Action) => ({
    text,
    onPress() {
      if (trackedAlertSection) trackPress(trackedAlertSection, text);
      // The modal may have closed under the alert, because its change has been made.
      if (navigation.isFocused()) action?.();
    },
  });

  return (pendingAction?: Action) => {
    if (!displayAlert) return navigation.goBack();
    showAlert(title, body, [
      { ...choice(cancel, onCancel), style: 'cancel' },
      choice(confirm, pendingAction ?? onConfirm),
    ]);
  };
}
