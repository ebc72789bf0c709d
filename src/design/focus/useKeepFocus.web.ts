import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback } from 'react';
import type { HostInstance } from 'react-native';

/**
 * Keeps the keyboard focus inside a view that leaves the screen underneath visible. The view needs
 * a `tabIndex`.
 */
export function useFocusTrap(view: RefObject<HostInstance | null>) {
  useFocusEffect(
    useCallback(() => {
      const stay = ({ target }: FocusEvent) => {
        const isBeneath = target instanceof Element && target.closest('[aria-hidden="true"]');
        if (isBeneath) view.current?.focus();
      };
      document.addEventListener('focusin', stay);

      // If the focused button unmounts, focus the view. With nothing focused, Escape would close
      // the screen underneath.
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
