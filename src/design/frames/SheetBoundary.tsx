import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { type StackNavigationOptions, useCardAnimation } from '@react-navigation/stack';
import { createContext, type PropsWithChildren, use, useMemo, useState } from 'react';
import { Platform, StatusBar } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

const SheetContext = createContext(0);

/** Returns how far below the top of the window the screen starts: 0, except in iPhone sheets. */
export const useSheetTop = () => use(SheetContext);

const SheetStackContext = createContext<string | undefined>(undefined);

/**
 * Returns the key of the stack navigator that removes the surrounding iPhone sheet when the customer
 * swipes down. Undefined outside of sheets.
 */
export const useSheetStack = () => use(SheetStackContext);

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
function useIsAboveModal(isModal: Props['isModal']) {
  const { key } = useRoute();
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
  const outerTop = useSheetTop();
  const isAboveScreen = useCardAnimation().index > 0;
  const isAboveModal = useIsAboveModal(isModal);
  const isSheet = isAboveScreen && slidesUpAsSheet(options, isAboveModal);
  const outerStack = useSheetStack();
  const ownStack = useNavigationState(({ key }) => key);

  const insets = useSafeAreaInsets();
  // The stack navigator moves a sheet down by the top inset. Clear the inset, so that a sheet
  // inside this one does not move down again.
  const remainingInsets = useMemo(
    () => (isSheet ? { ...insets, top: 0 } : insets),
    [isSheet, insets],
  );

  const setsStatusBar =
    Platform.OS === 'ios' && outerTop === 0 && options.presentation !== 'transparentModal';

  return (
    <SheetContext value={isSheet ? outerTop + insets.top + GAP : outerTop}>
      <SafeAreaInsetsContext value={remainingInsets}>
        {/* The window behind a sheet is black, so the status bar text has to be light. */}
        {setsStatusBar && <StatusBar barStyle={isSheet ? 'light-content' : 'dark-content'} />}
        <SheetStackContext value={isSheet ? ownStack : outerStack}>{children}</SheetStackContext>
      </SafeAreaInsetsContext>
    </SheetContext>
  );
}
