import { useHasElapsed } from 'core/loading/useHasElapsed';
import { Boundary, type FallbackProps } from 'design/status/Boundary';
import { ErrorLayout } from 'design/status/ErrorLayout';
import { LoadingLayout } from 'design/status/LoadingLayout';
import { LOADING_TIMEOUT } from 'helpers/timeLimits';
import { restart } from 'platform/restart';
import type { PropsWithChildren } from 'react';
import { forgetAddress } from 'webPages/links/forgetAddress';

function restartApp() {
  // In a browser, the reload would otherwise open the screen that has just failed.
  forgetAddress();
  restart();
}

function TabError({ crash, isFetching }: FallbackProps) {
  const hasTimedOut = useHasElapsed(LOADING_TIMEOUT);
  if (isFetching && !hasTimedOut) return <LoadingLayout />;
  return <ErrorLayout error={crash} bodyText="" onPress={restartApp} />;
}

/** Shows an error page in a tab that fails to render. The other tabs still work. */
export const TabBoundary = ({ children }: PropsWithChildren) => (
  <Boundary Fallback={TabError}>{children}</Boundary>
);
