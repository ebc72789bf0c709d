import { useKeepFocus } from 'design/focus/useKeepFocus';
import { type RefObject, useEffect } from 'react';
import type { HostInstance } from 'react-native';

/** Moves the keyboard focus into a sheet, keeps it there, and restores it when the sheet closes. */
export function useSheetFocus(sheet: RefObject<HostInstance | null>) {
  useEffect(() => {
    const opener = document.activeElement;
    sheet.current?.focus();
    return () => {
      if (opener instanceof HTMLElement) opener.focus();
    };
  }, [sheet]);
  useKeepFocus(sheet);
}
