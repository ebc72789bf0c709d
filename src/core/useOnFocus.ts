import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';

/** Calls each time the customer comes to the screen, with what is known by then. */
export function useOnFocus(onVisit: () => void) {
  const visit = useEffectEvent(onVisit);
  useFocusEffect(useCallback(() => visit(), []));
}
