import { showAlert } from 'platform/alert';

/** Simulates the dialog with which a phone asks for a permission. */
export const askAsSystem = (question: string) =>
  new Promise<boolean>((answer) =>
    showAlert(question, undefined, [
      { text: 'Don’t allow', style: 'cancel', onPress: () => answer(false) },
      { text: 'Allow', onPress: () => answer(true) },
    ]),
  );
