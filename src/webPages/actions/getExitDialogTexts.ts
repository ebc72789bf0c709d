import type { ExitDialog } from './urlAction';

/**
 * Returns the content of the alert as arguments for `pushUserToBrowser`, in the right order. That
 * function has defaults for missing arguments.
 */
export const getExitDialogTexts = (dialog?: ExitDialog | null) =>
  [
    dialog?.title ?? undefined,
    dialog?.message ?? undefined,
    dialog?.cancel_button_text ?? dialog?.cancel_button ?? undefined,
    dialog?.ok_button_text ?? undefined,
  ] as const;
