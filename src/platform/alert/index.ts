import Alert from '@blazejkustra/react-native-alert';
import type { ShowAlert } from './port';

export const showAlert: ShowAlert = (title, message, buttons) =>
  Alert.alert(title, message, buttons && [...buttons]);
