import Alert from '@blazejkustra/react-native-alert';
import type { ShowAlert } from './port';

export const showAlert: ShowAlert = (title, message, buttons) =>
  Alert.alert(title, message, buttons && [...buttons], {
    // Android closes a dialog when the next one opens. Treat that as the cancel button.
    onDismiss: buttons?.find(({ style }) => style === 'cancel')?.onPress,
  });
