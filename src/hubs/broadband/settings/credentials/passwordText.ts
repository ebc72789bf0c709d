import { Platform, type TextStyle } from 'react-native';

/**
 * The brand font draws a capital "I" like a small "L", and customers read the password in the app to
 * type it on other devices.
 */
export const passwordText: TextStyle = {
  fontFamily: Platform.OS === 'ios' ? 'Menlo' : 'monospace',
};
