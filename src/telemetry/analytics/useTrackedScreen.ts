import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { useAnalytics } from './useAnalytics';

/** Reports each visit to a screen, and each new name that it takes while it is in view. */
export function useTrackedScreen(name?: string) {
  const { trackScreen } = useAnalytics();
  const track = useEffectEvent((screen: string) => trackScreen(screen));
  useFocusEffect(
    useCallback(() => {
      if (name) track(name);
    }, [name]),
  );
}
