import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import type { ShareSheet } from './port';

export const shareSheet: ShareSheet = {
  shareFile: (file) => shareAsync(file),
  async shareText(message) {
    const { action } = await Share.share({ message });
    return action === Share.dismissedAction ? 'dismissed' : 'offered';
  },
};
