import type { KeyboardEvent } from 'react';
import type { AccessibilityRole } from 'react-native';
import './touchTargets';

const keys: Partial<Record<AccessibilityRole, string>> = {
  checkbox: ' ',
  link: 'Enter',
  menuitem: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
};

/** What phones do by themselves: a press shows at once, and keys press more than buttons. */
export const pressInBrowser = (role?: AccessibilityRole) => ({
  delayPressIn: 0,
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const { currentTarget, key, repeat, target } = event;
    if (!role || key !== keys[role] || target !== currentTarget) return;
    // The space bar would scroll the page.
    event.preventDefault();
    if (!repeat) currentTarget.click();
  },
});
