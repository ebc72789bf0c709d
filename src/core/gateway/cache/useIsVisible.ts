import { NavigationContext } from '@react-navigation/native';
import { startTransition, use, useEffect, useState } from 'react';

/**
 * Returns false while the screen that renders this hook has lost the focus. A screen that opens
 * below another one has never had the focus, and counts as visible: it can load in the meantime.
 * `loadsEarly` is false for a component that may also mount after its screen has lost the focus.
 */
export function useIsVisible(loadsEarly = true) {
  const navigation = use(NavigationContext);
  const [isVisible, setIsVisible] = useState(() => loadsEarly || navigation?.isFocused() !== false);
  useEffect(() => {
    // In a transition, because the newly opened screen must be painted first.
    const follow = (isFocused: boolean) => () => startTransition(() => setIsVisible(isFocused));
    const stops = [
      navigation?.addListener('focus', follow(true)),
      navigation?.addListener('blur', follow(false)),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [navigation]);
  return isVisible;
}
