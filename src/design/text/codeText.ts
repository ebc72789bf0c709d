import { Platform, type TextStyle } from 'react-native';

/**
 * For passwords and codes that customers read in the app and type on another device. The brand font
 * draws a capital "I" like a small "L".
 */
export const codeText: TextStyle = {
  fontFamily: Platform.OS === 'ios' ? 'Menlo' : 'monospace',
};
