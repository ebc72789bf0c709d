import { useIsFocused } from '@react-navigation/native';
import { abortHungQueries } from 'core/session/sendForCustomer';
import { ErrorLayout, LoadingLayout, OfflineWarning } from 'design/status';
import { LOGO_TIMEOUT } from 'helpers/timeLimits';
import { useIsActive } from 'platform/appState/useIsActive';
import { type PropsWithChildren, useEffect, useState } from 'react';
import type { FrameState } from './decideFrameState';

type Props = PropsWithChildren<{ state: FrameState; error?: unknown; retry?: () => void }>;

const noResponse = new Error('No response in time');

/**
 * Shows a spinner, and after 15 seconds a page that offers a retry. The requests continue, and a
 * late response still shows the content. The 15 seconds start again when the customer returns to the
 * screen or to the app, because the response may have arrived in the meantime.
 */
function LoadingBody({ retry }: Pick<Props, 'retry'>) {
  const isFocused = useIsFocused();
  const isActive = useIsActive();
  const [isOverdue, setIsOverdue] = useState(false);
  if (isOverdue && !isFocused) setIsOverdue(false);
  useEffect(() => {
    if (isOverdue || !isFocused || !isActive) return;
    const timer = setTimeout(() => setIsOverdue(true), LOGO_TIMEOUT);
    return () => clearTimeout(timer);
  }, [isOverdue, isFocused, isActive]);

  if (!isOverdue || !retry) return <LoadingLayout />;
  const retryNow = () => {
    setIsOverdue(false);
    // Otherwise, the retry would wait for the request that has had no response.
    abortHungQueries();
    retry();
  };
  return <ErrorLayout error={noResponse} onPress={retryNow} />;
}

export function FrameBody({ state, error, retry, children }: Props) {
  if (state === 'offline') return <OfflineWarning retryFunction={retry} />;
  if (state === 'loading') return <LoadingBody retry={retry} />;
  if (state === 'error') return <ErrorLayout error={error} onPress={retry} />;
  return children;
}
