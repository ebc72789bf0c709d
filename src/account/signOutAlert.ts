import { myProfile } from 'config/copy/account';
import { showAlert } from 'platform/alert';

const { title, message, cancelText, signOutText } = myProfile.signOutModal;

/** Asks the customer to confirm before signing out. */
export const signOutAlert = (signOut: () => void) =>
  showAlert(title, message, [
    { text: cancelText, style: 'cancel' },
    { text: signOutText, onPress: signOut },
  ]);
