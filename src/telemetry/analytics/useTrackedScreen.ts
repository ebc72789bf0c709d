import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { useAnalytics } from './useAnalytics';

/** Reports a screen each time it comes into focus, or when its name changes while in focus. */
export function useTrackedScreen(name?: string) {
  const { trackScreen } = useAnalytics();
  const track = useEffectEvent((screen: string) => trackScreen(screen));
  useFocusEffect(
    useCallback(() => {
      if (name) track(name);
    }, [name]),
  );
}
