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
  /** The failure that the error page reports. */
  error?: unknown;
  /** Loads again after an error or without a network. */
  retry?: () => void;
  /** Names the measurements of how long the screen loads. */
  profilerId?: string;
  testID?: string;
}>;

/** A header, and below it the content or what stands in its way. */
export function ScreenFrame({
  header,
  footer,
  isLoading = false,
  isError = false,
  error,
  retry,
  profilerId,
  testID,
  children,
}: ScreenFrameProps & { header?: ScreenHeaderProps; footer?: ReactNode }) {
  const styles = useThemedStyles(createStyles);
  const state = useFrameState({ isLoading, isError });
  useProfiler({ id: profilerId, isLoading });

  return (
    <PerformanceMeasureView id={profilerId} isLoading={isLoading}>
      <SafeArea edges={['top', 'left', 'right']} style={styles.screen} testID={testID}>
        {header && <ScreenHeader {...header} />}
        <FrameBody state={state} error={error} retry={retry}>
          {children}
        </FrameBody>
        {state !== 'offline' && footer}
      </SafeArea>
    </PerformanceMeasureView>
  );
}

const createStyles = themed(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.mainBackground },
}));
