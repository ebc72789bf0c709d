import Alert from '@blazejkustra/react-native-alert';
import './alert.css';
import type { AlertButton, ShowAlert } from './port';

const isCancel = ({ style }: AlertButton) => style === 'cancel';

export const showAlert: ShowAlert = (title, message, buttons) => {
  Alert.alert(
    escapeHtml(title),
    message && escapeHtml(message),
    buttons?.map((button) => ({ ...button, isPreferred: !isCancel(button) })),
  );
  const dialog = document.body.lastElementChild;
  dialog?.setAttribute('aria-label', title);
  // Escape closes the dialogue, which has to mean an answer.
  dialog?.addEventListener('cancel', () => buttons?.find(isCancel)?.onPress?.());
};

/** The dialogue takes its texts as HTML, and a device may be called anything. */
const escapeHtml = (text: string) =>
  text.replace(/[&<>]/g, (character) => `&#${character.charCodeAt(0)};`);
