import { copyToClipboard } from 'platform/clipboard';
import type { ShareSheet } from './port';

export const shareSheet: ShareSheet = {
  shareFile: () => Promise.reject(new Error('A browser keeps its files from the app')),
  async shareText(text) {
    if (!navigator.share) {
      await copyToClipboard(text);
      return 'copied';
    }
    try {
      await navigator.share({ text });
      return 'offered';
    } catch (failure) {
      if (failure instanceof DOMException && failure.name === 'AbortError') return 'dismissed';
      throw failure;
    }
  },
};
