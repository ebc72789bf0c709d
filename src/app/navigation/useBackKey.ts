import { elements, sections } from 'helpers/analyticsKeys';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';

/** Tracks presses of the phone's back button. The navigators handle the press itself. */
export function useBackKey() {
  const { trackPress } = useAnalytics();

  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      trackPress(sections.deviceBottomNavBar, elements.back);
      return false;
    });
    return () => listener.remove();
  }, [trackPress]);
}
