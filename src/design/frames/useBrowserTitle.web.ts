import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Names the browser's tab, and the place in its history, as the page names itself. */
export function useBrowserTitle(title?: string) {
  const { setOptions } = useNavigation();
  useEffect(() => {
    if (title) setOptions({ title });
  }, [setOptions, title]);
}
