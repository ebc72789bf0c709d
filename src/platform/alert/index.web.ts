import Alert from '@blazejkustra/react-native-alert';
import type { ShowAlert } from './port';

// Here the alert is written as HTML, and its texts may hold names that others have chosen.
const asPlainText = (text: string) => text.replace(/[&<]/g, (sign) => `&#${sign.charCodeAt(0)};`);

export const showAlert: ShowAlert = (title, message = '', buttons) =>
  Alert.alert(asPlainText(title), asPlainText(message), buttons && [...buttons]);
