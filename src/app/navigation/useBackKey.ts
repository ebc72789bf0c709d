import { elements, sections } from 'helpers/analyticsKeys';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';

/** Tells of each press of the phone's own back button, which the navigators then follow. */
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
