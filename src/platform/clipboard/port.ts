/** Copies a text. Android's preview of copied texts hides secrets. */
export type CopyToClipboard = (text: string, options?: { isSecret: boolean }) => Promise<void>;
