import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';

/** Calls the latest `onVisit` each time the screen gets focus. */
export function useOnFocus(onVisit: () => void) {
  const visit = useEffectEvent(onVisit);
  useFocusEffect(useCallback(() => visit(), []));
}
