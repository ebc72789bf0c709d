import type { AccessibilityRole } from 'react-native';

/** Keyboards of phones press by themselves. */
export const pressByKey = (_role?: AccessibilityRole) => ({});
