import { useNavigation } from '@react-navigation/native';
import { useTabBarHeight } from 'design/tabBar';
import { useWindowSize } from 'design/theme';
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { checkIsHeightChanged, getMaximumHeights } from './sheetGeometry';

type Options = {
  onLayout?: (panelHeight: number) => void;
  onMinimisedEnd?: () => void;
  shouldOffsetTabNavigator: boolean;
};

/** Measures a sheet, and provides the function that closes its navigator. */
export function useDynamicHeightModalCore({
  onLayout,
  onMinimisedEnd,
  shouldOffsetTabNavigator,
}: Options) {
  const navigation = useNavigation();
  const { height: windowHeight } = useWindowSize();
  const insets = useSafeAreaInsets();
  const tabBarHeight = useTabBarHeight();
  const bottomSpace = shouldOffsetTabNavigator ? tabBarHeight : insets.bottom;

  const [panelHeight, measurePanel] = useMeasuredHeight(onLayout);
  const [headerHeight, measureHeader] = useMeasuredHeight();
  const maximum = getMaximumHeights({
    windowHeight,
    topInset: insets.top,
    bottomSpace,
    headerHeight,
  });

  return {
    bottomSpace,
    maximum,
    visibleHeight: Math.min(maximum.sheet, panelHeight),
    measurePanel,
    measureHeader,
    leaveNavigator() {
      onMinimisedEnd?.();
      (navigation.getParent() ?? navigation).goBack();
    },
  };
}

function useMeasuredHeight(onChange?: (height: number) => void) {
  const [height, setHeight] = useState(0);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const newHeight = Math.ceil(nativeEvent.layout.height);
    if (!checkIsHeightChanged(newHeight, height)) return;
    setHeight(newHeight);
    onChange?.(newHeight);
  };
  return [height, measure] as const;
}
