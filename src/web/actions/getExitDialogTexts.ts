import type { ExitDialog } from './urlAction';

/**
 * Returns the texts in the order of the arguments of `pushUserToBrowser`, which has defaults for
 * missing ones.
 */
export const getExitDialogTexts = (dialog?: ExitDialog | null) =>
  [
    dialog?.title ?? undefined,
    dialog?.message ?? undefined,
    dialog?.cancel_button_text ?? dialog?.cancel_button ?? undefined,
    dialog?.ok_button_text ?? undefined,
  ] as const;
