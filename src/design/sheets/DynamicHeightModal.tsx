import { ModalHeader } from 'design/frames';
import type { ComponentProps, ReactNode } from 'react';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import {
  DynamicHeightModalCore,
  type DynamicHeightModalCoreProps,
  type SheetActions,
} from './DynamicHeightModalCore';
import { useDynamicHeightModalNavigationController } from './useDynamicHeightModalNavigationController';

type Header = Pick<
  ComponentProps<typeof ModalHeader>,
  'title' | 'titleStyle' | 'isFirstScreen' | 'isTitlePII'
>;

type Actions = SheetActions &
  Pick<ReturnType<typeof useDynamicHeightModalNavigationController>, 'navigateWithAnimation'>;

type Props = Omit<DynamicHeightModalCoreProps, 'header' | 'children'> &
  Header & {
    children?: ReactNode | ((actions: Actions) => ReactNode);
    /** The analytics name of the sheet. */
    trackedScreen?: string;
  };

/** Renders the frame of most sheets. A sheet can open the next sheet of its navigator. */
export function DynamicHeightModal({
  title,
  titleStyle,
  isFirstScreen,
  isTitlePII,
  children,
  trackedScreen,
  ...sheet
}: Props) {
  const { navigateWithAnimation, goBackWithAnimation, ...movements } =
    useDynamicHeightModalNavigationController();
  useTrackedScreen(trackedScreen);

  return (
    <DynamicHeightModalCore
      {...movements}
      {...sheet}
      header={({ titleId, closePanel }) => (
        <ModalHeader
          title={title}
          titleId={titleId}
          titleStyle={titleStyle}
          isFirstScreen={isFirstScreen}
          isTitlePII={isTitlePII}
          overrideClose={closePanel}
          onGoBackHandle={goBackWithAnimation}
        />
      )}
    >
      {typeof children === 'function'
        ? (actions) => children({ ...actions, navigateWithAnimation })
        : children}
    </DynamicHeightModalCore>
  );
}
