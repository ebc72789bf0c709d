import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/**
 * Returns what a screen shows, or what it showed last while it closes or is covered. Otherwise, the
 * page of something that was deleted would turn into an error page during the transition.
 */
export function useLastWhileLeaving<Shown>(shown?: Shown) {
  const isFocused = useIsFocused();
  const [last, setLast] = useState(shown);
  if (shown && shown !== last) setLast(shown);
  return shown ?? (isFocused ? undefined : last);
}
