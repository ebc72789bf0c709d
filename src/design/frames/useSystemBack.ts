import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { useReadSwipe } from './SheetBoundary';

/**
 * Runs the action when the customer presses the phone's back button or swipes back while the screen
 * is focused. Without an action, the customer stays on the screen.
 */
export function useSystemBack(action?: () => void) {
  const navigation = useNavigation();
  const readSwipe = useReadSwipe();
  const isOnTop = useIsFocused();
  const goBack = useEffectEvent(() => action?.());

  const pressButton = useEffectEvent(() => {
    if (!navigation.isFocused()) return false;
    // If there is no screen to go back to, the operating system handles the button and leaves the
    // app.
    if (!action && !navigation.canGoBack()) return false;
    action?.();
    return true;
  });

  // Added only once. Android calls the newest listener first, and that has to stay the one of a web
  // page in this screen, also after another screen has covered both.
  useEffect(() => {
    const button = BackHandler.addEventListener('hardwareBackPress', () => pressButton());
    return () => button.remove();
  }, []);

  useEffect(() => {
    if (!isOnTop) return;
    return navigation.addListener('beforeRemove', (removal) => {
      if (readSwipe(removal.data.action) !== 'back') return;
      removal.preventDefault();
      goBack();
    });
  }, [navigation, readSwipe, isOnTop]);
}
