import type { KeyboardEvent } from 'react';
import type { AccessibilityRole } from 'react-native';

const keys: Partial<Record<AccessibilityRole, string>> = {
  checkbox: ' ',
  link: 'Enter',
  menuitem: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
};

/** The key that a browser's users press each role with. Only buttons answer it by themselves. */
export function pressByKey(role?: AccessibilityRole) {
  const key = role && keys[role];
  if (!key) return {};
  return {
    onKeyDown(event: KeyboardEvent<HTMLElement>) {
      const { currentTarget, target } = event;
      if (event.key !== key || target !== currentTarget) return;
      // The space bar would scroll the page.
      event.preventDefault();
      if (!event.repeat) currentTarget.click();
    },
  };
}
