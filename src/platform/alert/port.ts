export type AlertButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

/** The system's own dialogue. Without buttons it has one to close it. */
export type ShowAlert = (title: string, message?: string, buttons?: readonly AlertButton[]) => void;
