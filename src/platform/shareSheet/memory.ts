import type { ShareSheet } from './port';

export const sharedFiles: string[] = [];
export const sharedTexts: string[] = [];

export const shareSheet: ShareSheet = {
  shareFile: async (file) => {
    sharedFiles.push(file);
  },
  shareText: async (text) => {
    sharedTexts.push(text);
    return 'offered';
  },
};
