import Alert from '@blazejkustra/react-native-alert';
import { appState } from 'platform/appState';
import { labelButtons } from './labelButtons';
import type { ShowAlert } from './port';

/** Phones never show a dialog that was opened in the background, and do not report that either. */
function whenInUse(open: () => void) {
  if (appState.isActive()) return open();
  const stopWaiting = appState.subscribe((isActive) => {
    if (!isActive) return;
    stopWaiting();
    open();
  });
}

export const showAlert: ShowAlert = (title, message, buttons) =>
  whenInUse(() =>
    Alert.alert(title, message, labelButtons(buttons), {
      // Android closes a dialog when the next one opens. Treat that as the cancel button.
      onDismiss: buttons?.find(({ style }) => style === 'cancel')?.onPress,
    }),
  );
