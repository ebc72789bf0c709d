import { noop } from 'helpers/values';
import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

// Kept for the next text, which would otherwise appear with its gradient first.
let isOn = false;

function subscribe(notify: () => void) {
  const update = (value: boolean) => {
    isOn = value;
    notify();
  };
  AccessibilityInfo.isHighTextContrastEnabled().then(update, noop);
  const listener = AccessibilityInfo.addEventListener('highTextContrastChanged', update);
  return () => listener.remove();
}

/**
 * True if the customer has chosen high contrast text in Android's settings. Android then draws an
 * outline around every text, or a box behind it. In a mask, this would hide the letters.
 */
export const useHasHighContrast = () => useSyncExternalStore(subscribe, () => isOn);
