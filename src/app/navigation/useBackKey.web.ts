import { useNavigation } from '@react-navigation/native';
import { isUnhandledEscape } from 'design/focus/isUnhandledEscape';
import { useEffect } from 'react';

/**
 * Closes the screen above the tabs when the customer presses Escape. Browsers have a back button of
 * their own.
 */
export function useBackKey() {
  const navigation = useNavigation();

  useEffect(() => {
    const close = (press: KeyboardEvent) => {
      const isAboveTabs = (navigation.getState()?.index ?? 0) > 0;
      if (isAboveTabs && isUnhandledEscape(press)) navigation.goBack();
    };
    // Listens on the window, so that open menus, sheets and modals can handle the key first.
    window.addEventListener('keydown', close);
    return () => window.removeEventListener('keydown', close);
  }, [navigation]);
}
