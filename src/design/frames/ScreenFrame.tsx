import { Coverable, useCovers } from 'design/spinners/Coverable';
import { themed, useThemedStyles } from 'design/theme';
import type { PropsWithChildren, ReactNode } from 'react';
import { PerformanceMeasureView } from 'telemetry/metrics/PerformanceMeasureView';
import { useProfiler } from 'telemetry/metrics/useProfiler';
import { FrameBody } from './FrameBody';
import { SafeArea } from './SafeArea';
import { ScreenHeader, type ScreenHeaderProps } from './ScreenHeader';
import { useFrameState } from './useFrameState';

export type ScreenFrameProps = PropsWithChildren<{
  isLoading?: boolean;
  isError?: boolean;
  /** The error that the error page reports. */
  error?: unknown;
  /** Called when the customer retries after an error or while offline. */
  retry?: () => void;
  /** The id under which the screen's loading time is measured. */
  profilerId?: string;
  testID?: string;
}>;

/** Renders a header, and below it the content, a spinner, an error or an offline warning. */
export function ScreenFrame({
  header,
  footer,
  overlay,
  isLoading = false,
  isError = false,
  error,
  retry,
  profilerId,
  testID,
  children,
}: ScreenFrameProps & {
  header?: ScreenHeaderProps;
  /** Belongs to the content, so an action covers it too. */
  footer?: ReactNode;
  /** Can be placed anywhere on the screen, also over the header. */
  overlay?: ReactNode;
}) {
  const styles = useThemedStyles(createStyles);
  const state = useFrameState({ isLoading, isError });
  useProfiler({ id: profilerId, isLoading });
  const covers = useCovers();

  return (
    <PerformanceMeasureView id={profilerId} isLoading={isLoading}>
      <SafeArea edges={['top', 'left', 'right']} style={styles.screen} testID={testID}>
        {header && <ScreenHeader {...header} />}
        <Coverable {...covers}>
          <FrameBody state={state} error={error} retry={retry}>
            {children}
          </FrameBody>
          {state !== 'offline' && footer}
        </Coverable>
        {state !== 'offline' && overlay}
      </SafeArea>
    </PerformanceMeasureView>
  );
}

const createStyles = themed(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.mainBackground },
}));
