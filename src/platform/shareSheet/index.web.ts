import type { ShareSheet } from './port';

export const shareSheet: ShareSheet = {
  shareFile: () => Promise.reject(new Error('A browser keeps its files from the app')),
};
