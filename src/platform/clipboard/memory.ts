import type { CopyToClipboard } from './port';

export const copiedTexts: string[] = [];
export const copiedSecrets: string[] = [];

export const copyToClipboard: CopyToClipboard = async (text, options) => {
  (options?.isSecret ? copiedSecrets : copiedTexts).push(text);
};
