import type { CopyToClipboard } from './port';

export const copiedTexts: string[] = [];

export const copyToClipboard: CopyToClipboard = async (text) => {
  copiedTexts.push(text);
};
