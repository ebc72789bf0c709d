import { myProfile } from 'config/copy/account';
import { showAlert } from 'platform/alert';

const { title, message, cancelText, signOutText } = myProfile.signOutModal;

/** Asks before it signs the customer out. */
export const signOutAlert = (signOut: () => void) =>
  showAlert(title, message, [
    { text: cancelText, style: 'cancel' },
    { text: signOutText, onPress: signOut },
  ]);
