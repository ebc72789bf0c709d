import type { AccessibilityRole } from 'react-native';

/** Phones need nothing more. */
export const pressInBrowser = (_role?: AccessibilityRole) => ({});
