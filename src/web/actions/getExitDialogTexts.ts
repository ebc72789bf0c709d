import type { ExitDialog } from './urlAction';

/** In the order in which `pushUserToBrowser` takes them; it has its own for those left out. */
export const getExitDialogTexts = (dialog?: ExitDialog | null) =>
  [
    dialog?.title ?? undefined,
    dialog?.message ?? undefined,
    dialog?.cancel_button_text ?? dialog?.cancel_button ?? undefined,
    dialog?.ok_button_text ?? undefined,
  ] as const;
