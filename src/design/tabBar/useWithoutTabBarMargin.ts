import { spacingScale } from 'design/theme';
import { useEffect } from 'react';
import { useTabBarContext } from './TabBarProvider';
import { useTabBarHeight } from './useTabBarHeight';

/** For a flow that hides the tab bar: while it is open, screens reach the window's lower edge. */
export function useWithoutTabBarMargin() {
  const { setMarginOffset } = useTabBarContext();
  const tabBarHeight = useTabBarHeight();
  useEffect(() => {
    setMarginOffset(spacingScale.none);
    return () => setMarginOffset(tabBarHeight);
  }, [setMarginOffset, tabBarHeight]);
}
