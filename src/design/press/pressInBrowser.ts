import type { AccessibilityRole } from 'react-native';

/** Empty on phones, where React Native needs no extra props for presses. */
export const pressInBrowser = (_role?: AccessibilityRole) => ({});
