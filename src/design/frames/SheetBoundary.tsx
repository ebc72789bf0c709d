import { useNavigation, useRoute } from '@react-navigation/native';
import { type StackNavigationOptions, useCardAnimation } from '@react-navigation/stack';
import { createContext, type PropsWithChildren, use, useMemo, useState } from 'react';
import { Platform, StatusBar } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

const SheetContext = createContext(0);

/** How far below the window's upper edge the screen begins: only an iPhone shows modals as sheets. */
export const useSheetTop = () => use(SheetContext);

/** What the stack leaves free above a sheet, besides the status bar. */
const GAP = 10;

type Props = PropsWithChildren<{
  options: StackNavigationOptions;
  /** Whether an open screen of the stack is a modal. */
  isModal(route: { name: string; params?: object }): boolean;
}>;

/** The stack takes whatever lies upon a modal for another, unless its options say otherwise. */
function useIsUponModal(isModal: Props['isModal']) {
  const { key } = useRoute();
  const navigation = useNavigation();
  const [isUponModal] = useState(() => {
    const { routes = [] } = navigation.getState() ?? {};
    const position = routes.findIndex((route) => route.key === key);
    return routes.slice(0, position).some(isModal);
  });
  return isUponModal;
}

/** Without its own animation a modal is no sheet. */
const slidesUpAsSheet = (options: StackNavigationOptions, isUponModal: boolean) =>
  Platform.OS === 'ios' &&
  (options.presentation ? options.presentation === 'modal' : isUponModal) &&
  options.animation === 'default' &&
  !options.cardStyleInterpolator;

/** Stands around each screen of a stack, and makes room for the status bar, or none in a sheet. */
export function SheetBoundary({ options, isModal, children }: Props) {
  const outerTop = useSheetTop();
  const liesOnAnother = useCardAnimation().index > 0;
  const isUponModal = useIsUponModal(isModal);
  const isSheet = liesOnAnother && slidesUpAsSheet(options, isUponModal);

  const insets = useSafeAreaInsets();
  // The stack lays a sheet below the status bar, and would do so again with a further one inside it.
  const remainingInsets = useMemo(
    () => (isSheet ? { ...insets, top: 0 } : insets),
    [isSheet, insets],
  );

  const choosesClock =
    Platform.OS === 'ios' && outerTop === 0 && options.presentation !== 'transparentModal';

  return (
    <SheetContext value={isSheet ? outerTop + insets.top + GAP : outerTop}>
      <SafeAreaInsetsContext value={remainingInsets}>
        {/* Behind a sheet the window is black. */}
        {choosesClock && <StatusBar barStyle={isSheet ? 'light-content' : 'dark-content'} />}
        {children}
      </SafeAreaInsetsContext>
    </SheetContext>
  );
}
