import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback } from 'react';
import type { HostInstance } from 'react-native';

/**
 * Keeps the keyboard's focus in a view that leaves the screen beneath visible. The view needs a
 * `tabIndex`.
 */
export function useFocusTrap(view: RefObject<HostInstance | null>) {
  useFocusEffect(
    useCallback(() => {
      const stay = ({ target }: FocusEvent) => {
        const isBeneath = target instanceof Element && target.closest('[aria-hidden="true"]');
        if (isBeneath) view.current?.focus();
      };
      document.addEventListener('focusin', stay);

      // A button that goes away takes the focus with it, and Escape would reach the screen beneath.
      const changes = new MutationObserver(() => {
        if (document.activeElement === document.body) view.current?.focus();
      });
      const element: unknown = view.current;
      if (element instanceof Node) changes.observe(element, { childList: true, subtree: true });

      return () => {
        document.removeEventListener('focusin', stay);
        changes.disconnect();
      };
    }, [view]),
  );
}
