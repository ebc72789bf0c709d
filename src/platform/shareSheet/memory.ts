import type { ShareSheet } from './port';

export const sharedFiles: string[] = [];

export const shareSheet: ShareSheet = {
  shareFile: async (file) => {
    sharedFiles.push(file);
  },
};
