import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Browsers have a back button of their own; Escape closes what is open above the tabs. */
export function useLeaveByBack() {
  const navigation = useNavigation();

  useEffect(() => {
    const close = ({ key, defaultPrevented }: KeyboardEvent) => {
      const isAboveTabs = (navigation.getState()?.index ?? 0) > 0;
      if (key === 'Escape' && isAboveTabs && !defaultPrevented) navigation.goBack();
    };
    // Menus and alerts, which listen on the document, come first.
    window.addEventListener('keydown', close);
    return () => window.removeEventListener('keydown', close);
  }, [navigation]);
}
