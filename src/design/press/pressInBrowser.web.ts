import type { KeyboardEvent } from 'react';
import type { AccessibilityRole } from 'react-native';
import './slowPresses';
import './touchTargets';

const keys: Partial<Record<AccessibilityRole, string>> = {
  checkbox: ' ',
  link: 'Enter',
  menuitem: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
};

/** Shows presses without a delay, and makes keys work on links, checkboxes and the like. */
export const pressInBrowser = (role?: AccessibilityRole) => ({
  delayPressIn: 0,
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const { currentTarget, key, repeat, target } = event;
    if (!role || key !== keys[role] || target !== currentTarget) return;
    // Otherwise, the space bar scrolls the page.
    event.preventDefault();
    if (!repeat) currentTarget.click();
  },
});
