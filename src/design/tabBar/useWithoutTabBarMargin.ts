import { spacingScale } from 'design/theme';
import { useEffect } from 'react';
import { useTabBarContext } from './TabBarProvider';
import { useTabBarHeight } from './useTabBarHeight';

/** Removes the tab bar's margin from all screens while a flow that hides the tab bar is open. */
export function useWithoutTabBarMargin() {
  const { setMarginOffset } = useTabBarContext();
  const tabBarHeight = useTabBarHeight();
  useEffect(() => {
    setMarginOffset(spacingScale.none);
    return () => setMarginOffset(tabBarHeight);
  }, [setMarginOffset, tabBarHeight]);
}
