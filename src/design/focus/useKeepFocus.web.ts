import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback } from 'react';
import type { HostInstance } from 'react-native';

/**
 * Focuses a view when its focused button unmounts. With nothing focused, Escape would close the
 * screen underneath. The view needs a `tabIndex`.
 */
export function useKeepFocus(view: RefObject<HostInstance | null>) {
  useFocusEffect(
    useCallback(() => {
      const changes = new MutationObserver(() => {
        if (document.activeElement === document.body) view.current?.focus();
      });
      const element: unknown = view.current;
      if (element instanceof Node) changes.observe(element, { childList: true, subtree: true });
      return () => changes.disconnect();
    }, [view]),
  );
}
