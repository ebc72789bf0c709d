import { useIsFocused, useNavigation } from '@react-navigation/native';
import { elements, sections } from 'helpers/analyticsKeys';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';

/**
 * Takes over the phone's back button and swipe while the screen is on top. Without an action they
 * do not lead out of it.
 */
export function useSystemBack(action?: () => void) {
  const navigation = useNavigation();
  const isOnTop = useIsFocused();
  const { trackPress } = useAnalytics();
  const goBack = useEffectEvent(() => action?.());

  const pressButton = useEffectEvent(() => {
    // With nothing beneath the screen, the button leaves the app.
    if (!action && !navigation.canGoBack()) return false;
    trackPress(sections.deviceBottomNavBar, elements.back);
    action?.();
    return true;
  });

  useEffect(() => {
    if (!isOnTop) return;
    const button = BackHandler.addEventListener('hardwareBackPress', () => pressButton());
    const stopListening = navigation.addListener('beforeRemove', (removal) => {
      // After a swipe the stack itself pops the screen; nobody else names the stack as target.
      const { type, target } = removal.data.action;
      if (type !== 'POP' || !target) return;
      removal.preventDefault();
      goBack();
    });
    return () => {
      button.remove();
      stopListening();
    };
  }, [navigation, isOnTop]);
}
