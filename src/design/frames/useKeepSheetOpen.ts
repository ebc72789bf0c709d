import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { useReadSwipe } from './SheetBoundary';

/**
 * Keeps an iPhone's sheet open when the customer swipes it down, and calls `ask` instead. Use it for
 * a screen with unsaved input. It also works while other screens of the sheet are on top.
 */
export function useKeepSheetOpen(isNeeded: boolean, ask?: () => void) {
  const navigation = use(NavigationContext);
  const readSwipe = useReadSwipe();
  const handleSwipe = useEffectEvent(() => ask?.());

  useEffect(() => {
    if (!isNeeded) return;
    return navigation?.addListener('beforeRemove', (removal) => {
      if (readSwipe(removal.data.action) !== 'down') return;
      removal.preventDefault();
      handleSwipe();
    });
  }, [navigation, readSwipe, isNeeded]);
}
