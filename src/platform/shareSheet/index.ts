import { shareAsync } from 'expo-sharing';
import type { ShareSheet } from './port';

export const shareSheet: ShareSheet = { shareFile: (file) => shareAsync(file) };
