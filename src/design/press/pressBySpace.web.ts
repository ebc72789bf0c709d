import type { KeyboardEvent } from 'react';
import type { AccessibilityRole } from 'react-native';

const roles: (AccessibilityRole | undefined)[] = ['checkbox', 'menuitem', 'radio', 'switch', 'tab'];

/** Browsers' users choose with the space bar; here only buttons answer it by themselves. */
export const pressBySpace = (role: AccessibilityRole | undefined, press: () => void) =>
  roles.includes(role) && {
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== ' ') return;
      event.preventDefault();
      press();
    },
  };
