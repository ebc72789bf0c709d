import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from 'core/store';
import { setToastConfiguration } from 'core/store/toastSlice';
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTabBarHeight } from './useTabBarHeight';

/** Shows toasts above the tab bar, or at the bottom edge while a screen covers the tabs. */
export function useToastsAboveTabBar() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const tabBarHeight = useTabBarHeight();
  const { bottom } = useSafeAreaInsets();

  useEffect(() => {
    const placeToasts = () => {
      const offsetBottom = navigation.isFocused() ? tabBarHeight : bottom;
      dispatch(setToastConfiguration({ offsetBottom }));
    };
    placeToasts();
    // After a reload, the browser's Back replaces the tabs with a new copy, which is mounted before
    // the old one loses the focus. With `useFocusEffect`, the clean-up of the old one would win.
    const stopBlur = navigation.addListener('blur', placeToasts);
    const stopFocus = navigation.addListener('focus', placeToasts);
    return () => {
      stopBlur();
      stopFocus();
    };
  }, [dispatch, navigation, tabBarHeight, bottom]);
}
