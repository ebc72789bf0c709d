import { useNavigation } from '@react-navigation/native';
import { isUnhandledEscape } from 'design/focus/isUnhandledEscape';
import { useEffect } from 'react';

/** Browsers have a back button of their own; Escape closes what is open above the tabs. */
export function useBackKey() {
  const navigation = useNavigation();

  useEffect(() => {
    const close = (press: KeyboardEvent) => {
      const isAboveTabs = (navigation.getState()?.index ?? 0) > 0;
      if (isAboveTabs && isUnhandledEscape(press)) navigation.goBack();
    };
    // Menus, sheets and modals, which listen further in, come first.
    window.addEventListener('keydown', close);
    return () => window.removeEventListener('keydown', close);
  }, [navigation]);
}
