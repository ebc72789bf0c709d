import Alert from '@blazejkustra/react-native-alert';
import './alert.css';
import { labelButtons } from './labelButtons';
import type { AlertButton, ShowAlert } from './port';

const isCancel = ({ style }: AlertButton) => style === 'cancel';

export const showAlert: ShowAlert = (title, message, buttons) => {
  Alert.alert(
    escapeHtml(title),
    message && escapeHtml(message),
    labelButtons(buttons)?.map((button) => ({ ...button, isPreferred: !isCancel(button) })),
  );
  const dialog = document.body.lastElementChild;
  if (!(dialog instanceof HTMLDialogElement)) return;
  dialog.setAttribute('aria-label', title);
  // While a question is open, the browser's Back button can ask it again.
  if (dialog.isEqualNode(dialog.previousElementSibling)) return dialog.close();
  // The Escape key closes the dialog. Treat it as the cancel button.
  dialog.addEventListener('cancel', () => buttons?.find(isCancel)?.onPress?.());
};

/** The dialog renders its message as HTML, and customers can give their devices any name. */
const escapeHtml = (text: string) =>
  text.replace(/[&<>]/g, (character) => `&#${character.charCodeAt(0)};`);
