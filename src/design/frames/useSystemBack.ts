import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { useSheetStack } from './SheetBoundary';

/**
 * Runs the action when the customer presses the phone's back button or swipes back while the screen
 * is focused. Without an action, the customer stays on the screen.
 *
 * On iPhones, a swipe down closes the whole sheet instead if `canSwipeAway` is set.
 */
export function useSystemBack(action?: () => void, canSwipeAway = false) {
  const navigation = useNavigation();
  const sheetStack = useSheetStack();
  const isOnTop = useIsFocused();
  const goBack = useEffectEvent(() => action?.());

  const pressButton = useEffectEvent(() => {
    // If there is no screen to go back to, the operating system handles the button and leaves the
    // app.
    if (!action && !navigation.canGoBack()) return false;
    action?.();
    return true;
  });

  // Only a swipe down targets the sheet's stack. A swipe to the right goes back one page.
  const mayCloseSheet = useEffectEvent(
    (swipedStack: string) => canSwipeAway && swipedStack === sheetStack,
  );

  useEffect(() => {
    if (!isOnTop) return;
    const button = BackHandler.addEventListener('hardwareBackPress', () => pressButton());
    const stopListening = navigation.addListener('beforeRemove', (removal) => {
      // After a swipe, the stack navigator dispatches a POP action with itself as the target. No
      // other code sets a target.
      const { type, target } = removal.data.action;
      if (type !== 'POP' || !target || mayCloseSheet(target)) return;
      removal.preventDefault();
      goBack();
    });
    return () => {
      button.remove();
      stopListening();
    };
  }, [navigation, isOnTop]);
}
