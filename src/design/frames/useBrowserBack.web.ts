import { useNavigation } from '@react-navigation/native';
import { afterHistoryStep } from 'design/navigation/afterHistoryStep';
import { ownBacks } from 'design/navigation/ownBacks';
import { useEffect, useEffectEvent } from 'react';

/** Runs the action instead of leaving the screen when the customer presses the browser's Back. */
export function useBrowserBack(action?: () => void) {
  const navigation = useNavigation();
  const goBack = useEffectEvent(() => action?.());
  const isNeeded = !!action;

  useEffect(() => {
    if (!isNeeded) return;
    const isOpen = () => navigation.isFocused();
    ownBacks.add(isOpen);
    const unsubscribe = navigation.addListener('beforeRemove', (removal) => {
      // Only the browser's Back removes screens during this event. Other removals are the app's own.
      if (window.event?.type !== 'popstate') return;
      removal.preventDefault();
      // The library now returns to this screen's entry in the history. If the screen closed before
      // that, the entry would remain, and a later Back would open the screen again.
      afterHistoryStep(goBack);
    });
    return () => {
      ownBacks.delete(isOpen);
      unsubscribe();
    };
  }, [navigation, isNeeded]);
}
