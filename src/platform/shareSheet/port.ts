/** The system's choice of apps and people to pass something on to. */
export type ShareSheet = {
  /** Takes the address of a file on this device. */
  shareFile(file: string): Promise<void>;
  /** Where there is no such sheet, the text goes to the clipboard, and the caller should say so. */
  shareText(text: string): Promise<'offered' | 'dismissed' | 'copied'>;
};
