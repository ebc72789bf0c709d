import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Browsers have a back button of their own; Escape closes what is open above the tabs. */
export function useLeaveByBack() {
  const navigation = useNavigation();

  useEffect(() => {
    const close = ({ key, target, defaultPrevented }: KeyboardEvent) => {
      const isAboveTabs = (navigation.getState()?.index ?? 0) > 0;
      // The browser itself closes an alert.
      const isInAlert = target instanceof Element && target.closest('dialog') !== null;
      if (key === 'Escape' && isAboveTabs && !isInAlert && !defaultPrevented) navigation.goBack();
    };
    // Menus and sheets, which listen further in, come first.
    window.addEventListener('keydown', close);
    return () => window.removeEventListener('keydown', close);
  }, [navigation]);
}
