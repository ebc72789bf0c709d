import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect } from 'react';
import type { HostInstance } from 'react-native';

/** Takes the keyboard into a sheet, keeps it there, and brings it back to where it came from. */
export function useSheetFocus(sheet: RefObject<HostInstance | null>) {
  useEffect(() => {
    const opener = document.activeElement;
    sheet.current?.focus();
    return () => {
      if (opener instanceof HTMLElement) opener.focus();
    };
  }, [sheet]);

  useFocusEffect(
    useCallback(() => {
      const stay = ({ target }: FocusEvent) => {
        const isBeneath = target instanceof Element && target.closest('[aria-hidden="true"]');
        if (isBeneath) sheet.current?.focus();
      };
      document.addEventListener('focusin', stay);

      // A button that goes away takes the focus with it, and Escape would reach the screen beneath.
      const changes = new MutationObserver(() => {
        if (document.activeElement === document.body) sheet.current?.focus();
      });
      const element: unknown = sheet.current;
      if (element instanceof Node) changes.observe(element, { childList: true, subtree: true });

      return () => {
        document.removeEventListener('focusin', stay);
        changes.disconnect();
      };
    }, [sheet]),
  );
}
