import { useFocusEffect } from '@react-navigation/native';
import { ModalHeader } from 'design/frames';
import { type ComponentProps, useCallback } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import {
  DynamicHeightModalWithAnimatedNavigation,
  type DynamicHeightModalWithAnimatedNavigationProps,
} from './DynamicHeightModalWithAnimatedNavigation';

type Header = Pick<
  ComponentProps<typeof ModalHeader>,
  'title' | 'titleStyle' | 'isFirstScreen' | 'isTitlePII'
>;

type Props = Omit<DynamicHeightModalWithAnimatedNavigationProps, 'header'> &
  Header & {
    /** How analytics calls the sheet. */
    trackedScreen?: string;
  };

/** The frame of most sheets. */
export function DynamicHeightModal({
  title,
  titleStyle,
  isFirstScreen,
  isTitlePII,
  trackedScreen,
  ...sheet
}: Props) {
  const { trackScreen } = useAnalytics();

  useFocusEffect(
    useCallback(() => {
      if (trackedScreen) trackScreen(trackedScreen);
    }, [trackedScreen, trackScreen]),
  );

  return (
    <DynamicHeightModalWithAnimatedNavigation
      {...sheet}
      header={({ titleId, closePanel, goBackWithAnimation }) => (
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
    />
  );
}
