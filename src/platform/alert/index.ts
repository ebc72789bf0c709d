import Alert from '@blazejkustra/react-native-alert';
import { whenInUse } from 'platform/appState/whenInUse';
import { labelButtons } from './labelButtons';
import type { ShowAlert } from './port';

export const showAlert: ShowAlert = (title, message, buttons) =>
  // Phones never show a dialog that was opened in the background, and do not report that either.
  whenInUse(() =>
    Alert.alert(title, message, labelButtons(buttons), {
      // Android closes a dialog when the next one opens. Treat that as the cancel button.
      onDismiss: buttons?.find(({ style }) => style === 'cancel')?.onPress,
    }),
  );
