import { Coverable, useCovers } from 'design/spinners/Coverable';
import { themed, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { PerformanceMeasureView } from 'telemetry/metrics/PerformanceMeasureView';
import { FrameBody } from './FrameBody';
import { ModalHeader, type ModalHeaderProps } from './ModalHeader';
import { scrollByKeys } from './scrollByKeys';
import { type LeaveAlert, useConfirmBeforeLeaving } from './useConfirmBeforeLeaving';
import { useFrameState } from './useFrameState';
import { useKeepSheetOpen } from './useKeepSheetOpen';
import { usePullToRefresh } from './usePullToRefresh';
import { useSafeAreaEdges } from './useSafeAreaEdges';

type Action = () => void;
type Leave = (pendingAction?: Action) => void;

type Props = Omit<ModalHeaderProps, 'titleId' | 'titleStyle' | 'onGoBackHandle'> & {
  /** If this is a function, it receives the callback that leaves the modal. */
  children?: ReactNode | ((leave: Leave) => ReactNode);
  /**
   * Called instead of going back. If the modal has an alert, receives the function that shows it.
   */
  onGoBackHandle?: (confirm?: Leave) => void;
  /** Asks for confirmation before the customer leaves the modal. */
  alert?: LeaveAlert;
  isLoading?: boolean;
  isError?: boolean;
  /** The error that the error page reports. */
  error?: unknown;
  /** Called when the customer retries after an error or while offline. */
  retry?: Action;
  onRefreshPull?: () => unknown;
  /** Set this if the children handle scrolling, loading and errors themselves. */
  isList?: boolean;
  disableScroll?: boolean;
  /** Padding in this style replaces the padding for the safe area. */
  backgroundColour?: StyleProp<ViewStyle>;
  /** The id under which the modal's loading time is measured. */
  screenId?: string;
  testID?: string;
};

const noAlert: LeaveAlert = { displayAlert: false };

/** Renders the frame of most modals: a header, and the content below it. */
export function ModalWithHeader({
  children,
  onGoBackHandle,
  overrideClose,
  alert = noAlert,
  isLoading = false,
  isError = false,
  error,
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
  const covers = useCovers();
  // An alert that also appears on the way back protects unsaved input. Other alerts only ask before a
  // flow closes.
  useKeepSheetOpen(alert.displayAlert && !onGoBackHandle);

  // With `onGoBackHandle`, confirming the alert runs `alert.onConfirm` instead of the header's
  // action.
  const confirm: Leave | undefined = alert.displayAlert
    ? (action) => leave(onGoBackHandle ? undefined : action)
    : undefined;

  const bodyState = isList && state !== 'offline' ? 'content' : state;
  const drawContent = () => (typeof children === 'function' ? children(leave) : children);
  const body = (
    <FrameBody state={bodyState} error={error} retry={retry}>
      {bodyState === 'content' && drawContent()}
    </FrameBody>
  );

  return (
    <PerformanceMeasureView id={screenId} isLoading={isLoading}>
      <View style={[styles.modal, backgroundColour, padding]} testID={testID}>
        <ModalHeader
          {...header}
          // A modal without a cross has its own buttons to close it. Error and offline pages have
          // no such buttons, and those of a covered form cannot be pressed, so they always need the
          // cross.
          hideClose={header.hideClose && !isError && state !== 'offline' && !covers.cover}
          onGoBackHandle={onGoBackHandle ? () => onGoBackHandle(confirm) : confirm}
          overrideClose={overrideClose ?? confirm}
        />
        <Coverable {...covers}>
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
        </Coverable>
      </View>
    </PerformanceMeasureView>
  );
}

const createStyles = themed(({ colors }) => ({
  modal: { flex: 1, backgroundColor: colors.modalBackground },
  content: { flexGrow: 1 },
}));
