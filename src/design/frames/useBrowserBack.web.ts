import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs the action instead of leaving the screen when the customer presses the browser's Back. */
export function useBrowserBack(action?: () => void) {
  const navigation = useNavigation();
  const goBack = useEffectEvent(() => action?.());
  const isNeeded = !!action;

  useEffect(() => {
    if (!isNeeded) return;
    return navigation.addListener('beforeRemove', (removal) => {
      // Navigation by the browser's history has no source. Every action of a screen has one.
      const { type, source } = removal.data.action;
      if (source || !['GO_BACK', 'RESET'].includes(type)) return;
      removal.preventDefault();
      // The library now returns to this screen's entry in the history. If the screen closed before
      // that, the entry would remain, and a later Back would open the screen again.
      addEventListener('popstate', () => setTimeout(goBack), { once: true });
    });
  }, [navigation, isNeeded]);
}
