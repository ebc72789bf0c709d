import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Sets the title of the browser tab and of the page's history entry. */
export function useBrowserTitle(title?: string) {
  const { setOptions } = useNavigation();
  useEffect(() => {
    if (title) setOptions({ title });
  }, [setOptions, title]);
}
