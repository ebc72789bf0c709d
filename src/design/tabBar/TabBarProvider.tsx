import { theme } from 'design/theme';
import { noop } from 'helpers/values';
import { createContext, type PropsWithChildren, useContext, useMemo, useState } from 'react';
import { useTabBarHeight } from './useTabBarHeight';

type TabBarMargin = {
  /** The margin at the bottom of each tab's screen, because the tab bar floats above it. */
  marginOffset: number;
  setMarginOffset(marginOffset: number): void;
};

const TabBarContext = createContext<TabBarMargin>({
  marginOffset: theme.tabBar.height.tabBar,
  setMarginOffset: noop,
});

export const useTabBarContext = () => useContext(TabBarContext);

export function TabBarProvider({ children }: PropsWithChildren) {
  const [marginOffset, setMarginOffset] = useState(useTabBarHeight());
  const margin = useMemo(() => ({ marginOffset, setMarginOffset }), [marginOffset]);
  return <TabBarContext value={margin}>{children}</TabBarContext>;
}
