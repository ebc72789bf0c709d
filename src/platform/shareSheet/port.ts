/** The system's choice of apps and people to pass something on to. */
export type ShareSheet = {
  /** Takes the address of a file on this device. */
  shareFile(file: string): Promise<void>;
};
