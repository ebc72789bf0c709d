import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { HighlightHub } from 'config/remote';
import { SplashContext } from 'design/splash/SplashContext';
import { use, useCallback, useRef } from 'react';
import { openHighlight } from './openHighlight';
import { useOneTimeHighlight } from './useOneTimeHighlight';

/**
 * Shows a highlight once it is the hub's next one and `isWanted` is true. Waits until the customer is
 * looking at the hub. Otherwise, the sheet would cover a page that a link has opened.
 */
export function useHubHighlight(originHub: HighlightHub, id: string, isWanted: boolean) {
  const navigation = useNavigation();
  const { showOneTimeHighlight, oneTimeHighlightPodKey } = useOneTimeHighlight({ originHub });
  // The link of a push message opens when the splash disappears. If it leads to another tab, it closes
  // the sheet, which then counts as seen.
  const isBehindSplash = use(SplashContext);
  const isDue =
    isWanted && showOneTimeHighlight && oneTimeHighlightPodKey === id && !isBehindSplash;
  // A sheet that fails to load does not count as seen. It must not open at each return to the hub.
  const wasOpened = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (!isDue || wasOpened.current) return;
      // Waits until the navigators around the hub have mounted.
      const timer = setTimeout(() => {
        // The hub may have opened something else at the same moment.
        if (!navigation.isFocused()) return;
        wasOpened.current = true;
        openHighlight(navigation, id, originHub);
      });
      return () => clearTimeout(timer);
    }, [isDue, navigation, id, originHub]),
  );
}
