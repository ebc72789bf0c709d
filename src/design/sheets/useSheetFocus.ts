import { setAccessibilityFocus } from 'design/focus';
import { type RefObject, useEffect } from 'react';
import type { HostInstance } from 'react-native';

/** Moves the screen reader into a sheet that has opened. */
export function useSheetFocus(sheet: RefObject<HostInstance | null>) {
  useEffect(() => setAccessibilityFocus(sheet), [sheet]);
}
