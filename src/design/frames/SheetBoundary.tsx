import { type StackNavigationOptions, useCardAnimation } from '@react-navigation/stack';
import { createContext, type PropsWithChildren, use } from 'react';
import { Platform } from 'react-native';

const SheetContext = createContext(false);

/** Whether the screen lies in the sheet in which an iPhone shows a modal. All else fills the window. */
export const useIsInSheet = () => use(SheetContext);

/** Without its own animation a modal is no sheet. */
const slidesUpAsSheet = (options: StackNavigationOptions) =>
  Platform.OS === 'ios' &&
  options.presentation === 'modal' &&
  options.animation === 'default' &&
  !options.cardStyleInterpolator;

/** Stands around each screen of a stack, and tells what is inside whether that is a sheet. */
export function SheetBoundary({
  options,
  children,
}: PropsWithChildren<{ options: StackNavigationOptions }>) {
  const isInOuterSheet = useIsInSheet();
  const liesOnAnother = useCardAnimation().index > 0;
  const isInSheet = isInOuterSheet || (liesOnAnother && slidesUpAsSheet(options));
  return <SheetContext value={isInSheet}>{children}</SheetContext>;
}
