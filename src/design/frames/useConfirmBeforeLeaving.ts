import { useNavigation } from '@react-navigation/native';
import { showAlert } from 'platform/alert';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';

type Action = () => void;

/** What a customer is asked before a modal is left. */
export type LeaveAlert = {
  displayAlert: boolean;
  title?: string;
  body?: string;
  cancel?: string;
  confirm?: string;
  /** Reports both buttons under this section. */
  trackedAlertSection?: string;
  onCancel?: Action;
  /** Runs when the question did not come from an action that could go on. */
  onConfirm?: Action;
};

/** Goes back at once, or asks first and then runs the action that was held up. */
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
      action?.();
    },
  });

  return (heldUp?: Action) => {
    if (!displayAlert) return navigation.goBack();
    showAlert(title, body, [
      { ...choice(cancel, onCancel), style: 'cancel' },
      choice(confirm, heldUp ?? onConfirm),
    ]);
  };
}
