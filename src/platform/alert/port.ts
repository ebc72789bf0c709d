export type AlertButton = {
  /** By default, "Cancel" or "OK". */
  text?: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

/**
 * Shows the operating system's dialog. If no buttons are given, the dialog has one that closes it.
 */
export type ShowAlert = (title: string, message?: string, buttons?: readonly AlertButton[]) => void;
