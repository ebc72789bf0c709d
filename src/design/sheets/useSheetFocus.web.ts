import { returnFocus } from 'design/focus/returnFocus';
import { useKeepFocus } from 'design/focus/useKeepFocus';
import { type RefObject, useEffect, useState } from 'react';
import type { HostInstance } from 'react-native';

/** Moves the keyboard focus into a sheet, keeps it there, and restores it when the sheet closes. */
export function useSheetFocus(sheet: RefObject<HostInstance | null>) {
  // Read while rendering, because the screen underneath loses the focus when the sheet mounts.
  const [opener] = useState(() => document.activeElement);
  useEffect(() => {
    sheet.current?.focus();
    return () => {
      if (opener instanceof HTMLElement) returnFocus(opener);
    };
  }, [opener, sheet]);
  useKeepFocus(sheet);
}
