import { elements, sections } from 'helpers/analyticsKeys';
import { useEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';

/**
 * Tracks each press of the phone's back button. Listens to the event itself, because `BackHandler`
 * calls no further listener once a screen has handled the press.
 */
export function useBackKey() {
  const { trackPress } = useAnalytics();

  useEffect(() => {
    const listener = DeviceEventEmitter.addListener('hardwareBackPress', () =>
      trackPress(sections.deviceBottomNavBar, elements.back),
    );
    return () => listener.remove();
  }, [trackPress]);
}
