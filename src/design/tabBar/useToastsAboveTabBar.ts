import { useFocusEffect } from '@react-navigation/native';
import { useAppDispatch } from 'core/store';
import { setToastConfiguration } from 'core/store/toastSlice';
import { useCallback } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTabBarHeight } from './useTabBarHeight';

/** Shows toasts above the tab bar, or at the bottom edge while a screen covers the tabs. */
export function useToastsAboveTabBar() {
  const dispatch = useAppDispatch();
  const tabBarHeight = useTabBarHeight();
  const { bottom } = useSafeAreaInsets();

  useFocusEffect(
    useCallback(() => {
      dispatch(setToastConfiguration({ offsetBottom: tabBarHeight }));
      return () => void dispatch(setToastConfiguration({ offsetBottom: bottom }));
    }, [dispatch, tabBarHeight, bottom]),
  );
}
