import type { AccessibilityRole } from 'react-native';

/** Empty on phones, where the system handles this. */
export const pressInBrowser = (_role?: AccessibilityRole) => ({});
