import { type NavigationAction, useNavigation, useRoute } from '@react-navigation/native';
import { type StackNavigationOptions, useCardAnimation } from '@react-navigation/stack';
import { createContext, type PropsWithChildren, use, useCallback, useMemo, useState } from 'react';
import { Platform, StatusBar } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

type Sheet = {
  top: number;
  /** The routes that are shown as sheets and contain the screen, outermost first. */
  routeKeys: readonly string[];
};

const SheetContext = createContext<Sheet>({ top: 0, routeKeys: [] });

/** Returns how far below the top of the window the screen starts: 0, except in iPhone sheets. */
export const useSheetTop = () => use(SheetContext).top;

/**
 * Returns a function that reads the action by which the screen is removed. The result is "down" after
 * a swipe that closes a whole iPhone sheet, "back" after any other swipe, and otherwise undefined.
 */
export function useReadSwipe() {
  const { routeKeys } = use(SheetContext);
  return useCallback(
    ({ type, source = '', target }: NavigationAction) => {
      // After a swipe, the stack navigator dispatches a POP action with itself as the target, and the
      // swiped route as the source. No other POP action has a target.
      if (type !== 'POP' || !target) return undefined;
      return routeKeys.includes(source) ? 'down' : 'back';
    },
    [routeKeys],
  );
}

/** The space that the stack navigator leaves between the status bar and a sheet. */
const GAP = 10;

type Props = PropsWithChildren<{
  options: StackNavigationOptions;
  /** Returns whether a route of this stack is a modal. */
  isModal(route: { name: string; params?: object }): boolean;
}>;

/**
 * Returns whether the screen was opened above a modal. The stack navigator presents such a screen
 * as a modal too, unless its options say otherwise.
 */
function useIsAboveModal(key: string, isModal: Props['isModal']) {
  const navigation = useNavigation();
  const [isAboveModal] = useState(() => {
    const { routes = [] } = navigation.getState() ?? {};
    const position = routes.findIndex((route) => route.key === key);
    return routes.slice(0, position).some(isModal);
  });
  return isAboveModal;
}

/** True for iPhone sheets. Modals without the default animation fill the window instead. */
const slidesUpAsSheet = (options: StackNavigationOptions, isAboveModal: boolean) =>
  Platform.OS === 'ios' &&
  (options.presentation ? options.presentation === 'modal' : isAboveModal) &&
  options.animation === 'default' &&
  !options.cardStyleInterpolator;

/**
 * Wraps each screen of a stack navigator and corrects its safe area: a sheet starts below the
 * status bar, so it needs no space for the status bar.
 */
export function SheetBoundary({ options, isModal, children }: Props) {
  const { key } = useRoute();
  const outer = use(SheetContext);
  const isAboveScreen = useCardAnimation().index > 0;
  const isAboveModal = useIsAboveModal(key, isModal);
  const isSheet = isAboveScreen && slidesUpAsSheet(options, isAboveModal);

  const insets = useSafeAreaInsets();
  const sheet = useMemo(
    () =>
      isSheet ? { top: outer.top + insets.top + GAP, routeKeys: [...outer.routeKeys, key] } : outer,
    [isSheet, outer, insets.top, key],
  );
  // The stack navigator moves a sheet down by the top inset. Clear the inset, so that a sheet
  // inside this one does not move down again.
  const remainingInsets = useMemo(
    () => (isSheet ? { ...insets, top: 0 } : insets),
    [isSheet, insets],
  );

  const setsStatusBar =
    Platform.OS === 'ios' && outer.top === 0 && options.presentation !== 'transparentModal';

  return (
    <SheetContext value={sheet}>
      <SafeAreaInsetsContext value={remainingInsets}>
        {/* The window behind a sheet is black, so the status bar text has to be light. */}
        {setsStatusBar && <StatusBar barStyle={isSheet ? 'light-content' : 'dark-content'} />}
        {children}
      </SafeAreaInsetsContext>
    </SheetContext>
  );
}
