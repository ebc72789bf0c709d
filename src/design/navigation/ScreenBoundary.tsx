import { Boundary, type FallbackProps } from 'design/status/Boundary';
import { ErrorLayout } from 'design/status/ErrorLayout';
import { restart } from 'platform/restart';
import type { PropsWithChildren } from 'react';
import { FailedScreen } from './FailedScreen';
import { forgetAddress } from './forgetAddress';

function restartApp() {
  // In a browser, the reload would otherwise open the screen that has just failed.
  forgetAddress();
  restart();
}

const Crash = ({ crash, isLoading }: FallbackProps) => (
  <FailedScreen isLoading={isLoading} retry={restartApp}>
    <ErrorLayout error={crash} bodyText="" onPress={restartApp} />
  </FailedScreen>
);

/** Shows an error page in place of a screen that fails to render. The others still work. */
export const ScreenBoundary = ({ children }: PropsWithChildren) => (
  <Boundary Fallback={Crash}>{children}</Boundary>
);
