import type { AccessibilityRole } from 'react-native';

/** Keyboards of phones press by themselves. */
export const pressBySpace = (_role?: AccessibilityRole, _press?: () => void) => ({});
