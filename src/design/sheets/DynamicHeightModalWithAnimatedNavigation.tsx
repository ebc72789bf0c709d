import type { ReactNode } from 'react';
import { DynamicHeightModalCore, type DynamicHeightModalCoreProps } from './DynamicHeightModalCore';
import { useDynamicHeightModalNavigationController } from './useDynamicHeightModalNavigationController';

type Controller = ReturnType<typeof useDynamicHeightModalNavigationController>;
type Close = { closePanel: () => void };

export type DynamicHeightModalWithAnimatedNavigationProps = Omit<
  DynamicHeightModalCoreProps,
  'header' | 'children'
> & {
  header?: (actions: Close & Pick<Controller, 'goBackWithAnimation'>) => ReactNode;
  children?:
    | ReactNode
    | ((actions: Close & Pick<Controller, 'navigateWithAnimation'>) => ReactNode);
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
      header={header && ((close) => header({ ...close, goBackWithAnimation }))}
    >
      {typeof children === 'function'
        ? (close) => children({ ...close, navigateWithAnimation })
        : children}
    </DynamicHeightModalCore>
  );
}
