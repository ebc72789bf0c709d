import type { ReactNode } from 'react';
import {
  DynamicHeightModalCore,
  type DynamicHeightModalCoreProps,
  type HeaderActions,
  type SheetActions,
} from './DynamicHeightModalCore';
import { useDynamicHeightModalNavigationController } from './useDynamicHeightModalNavigationController';

type Controller = ReturnType<typeof useDynamicHeightModalNavigationController>;

export type DynamicHeightModalWithAnimatedNavigationProps = Omit<
  DynamicHeightModalCoreProps,
  'header' | 'children'
> & {
  header?: (actions: HeaderActions & Pick<Controller, 'goBackWithAnimation'>) => ReactNode;
  children?:
    | ReactNode
    | ((actions: SheetActions & Pick<Controller, 'navigateWithAnimation'>) => ReactNode);
};

/** A sheet that can move on to the next one of its navigator. */
export function DynamicHeightModalWithAnimatedNavigation({
  header,
  children,
  ...sheet
}: DynamicHeightModalWithAnimatedNavigationProps) {
  const { navigateWithAnimation, goBackWithAnimation, ...movements } =
    useDynamicHeightModalNavigationController();

  return (
    <DynamicHeightModalCore
      {...movements}
      {...sheet}
      header={header && ((actions) => header({ ...actions, goBackWithAnimation }))}
    >
      {typeof children === 'function'
        ? (actions) => children({ ...actions, navigateWithAnimation })
        : children}
    </DynamicHeightModalCore>
  );
}
