import { themed, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { PerformanceMeasureView } from 'telemetry/metrics/PerformanceMeasureView';
import { FrameBody } from './FrameBody';
import { ModalHeader, type ModalHeaderProps } from './ModalHeader';
import { scrollByKeys } from './scrollByKeys';
import { type LeaveAlert, useConfirmBeforeLeaving } from './useConfirmBeforeLeaving';
import { useFrameState } from './useFrameState';
import { usePullToRefresh } from './usePullToRefresh';
import { useSafeAreaEdges } from './useSafeAreaEdges';

type Action = () => void;
type Leave = (heldUp?: Action) => void;

type Props = Omit<ModalHeaderProps, 'titleId' | 'titleStyle' | 'onGoBackHandle'> & {
  /** A function gets the way out of the modal. */
  children?: ReactNode | ((leave: Leave) => ReactNode);
  /** Takes over the way back. While there is an alert, it gets the function that shows it. */
  onGoBackHandle?: (confirm?: Leave) => void;
  /** Asks before the modal is left. */
  alert?: LeaveAlert;
  isLoading?: boolean;
  isError?: boolean;
  /** Loads again after an error or without a network. */
  retry?: Action;
  onRefreshPull?: () => unknown;
  /** The children scroll, load and fail by themselves. */
  isList?: boolean;
  disableScroll?: boolean;
  /** Its padding wins over that of the safe area. */
  backgroundColour?: StyleProp<ViewStyle>;
  /** Names the measurement of how long the modal loads. */
  screenId?: string;
  testID?: string;
};

const noAlert: LeaveAlert = { displayAlert: false };

/** The frame of most modals. */
export function ModalWithHeader({
  children,
  onGoBackHandle,
  overrideClose,
  alert = noAlert,
  isLoading = false,
  isError = false,
  retry,
  onRefreshPull,
  isList = false,
  disableScroll = false,
  backgroundColour,
  screenId,
  testID,
  ...header
}: Props) {
  const styles = useThemedStyles(createStyles);
  const padding = useSafeAreaEdges(backgroundColour);
  const state = useFrameState({ isLoading, isError });
  const { refreshControl } = usePullToRefresh(onRefreshPull);
  const leave = useConfirmBeforeLeaving(alert);

  // Whoever handles the way back also decides what follows a confirmation.
  const confirm: Leave | undefined = alert.displayAlert
    ? (action) => leave(onGoBackHandle ? undefined : action)
    : undefined;

  const bodyState = isList && state !== 'offline' ? 'content' : state;
  const drawContent = () => (typeof children === 'function' ? children(leave) : children);
  const body = (
    <FrameBody state={bodyState} retry={retry}>
      {bodyState === 'content' && drawContent()}
    </FrameBody>
  );

  return (
    <PerformanceMeasureView id={screenId} isLoading={isLoading}>
      <View style={[styles.modal, backgroundColour, padding]} testID={testID}>
        <ModalHeader
          {...header}
          // A modal without a cross is left by its own buttons. A warning has none of them.
          hideClose={header.hideClose && !isError && state !== 'offline'}
          onGoBackHandle={onGoBackHandle ? () => onGoBackHandle(confirm) : confirm}
          overrideClose={overrideClose ?? confirm}
        />
        {isList || disableScroll ? (
          body
        ) : (
          <ScrollView
            {...scrollByKeys}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
            refreshControl={refreshControl}
            testID={`${testID ?? 'modal-header'}-scroll-view`}
          >
            {body}
          </ScrollView>
        )}
      </View>
    </PerformanceMeasureView>
  );
}

const createStyles = themed(({ colors }) => ({
  modal: { flex: 1, backgroundColor: colors.modalBackground },
  content: { flexGrow: 1 },
}));
