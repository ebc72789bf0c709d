/** The operating system's sheet for sharing something with apps and people. */
export type ShareSheet = {
  /** Takes the address of a file on this device. */
  shareFile(file: string): Promise<void>;
  /**
   * If there is no share sheet, copies the text to the clipboard. The caller should then tell the
   * customer.
   */
  shareText(text: string): Promise<'offered' | 'dismissed' | 'copied'>;
};
