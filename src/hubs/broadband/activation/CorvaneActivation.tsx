import { isCorvaneEnabled } from 'core/homeWifi/isCorvaneEnabled';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { type PropsWithChildren, useLayoutEffect, useState } from 'react';
import { type PlatformStatus, PlatformStatusContext } from '../network/provider/usePlatformStatus';
import { useHubActivation } from './useHubActivation';

/** In milliseconds. A slow home Wi-Fi platform must not block bills and television. */
const PLATFORM_TIMEOUT = 5000;

/**
 * Shows a loading screen until the state of the customer's hub has loaded, or until a timeout.
 * After that, the loading screen does not return.
 */
export function CorvaneActivation({ children }: PropsWithChildren) {
  const status = useHubActivation();
  const [storedStatus, setStoredStatus] = useState<PlatformStatus>('pending');
  const [isOpen, setIsOpen] = useState(() => !isCorvaneEnabled());

  // `useHubActivation` stores the responses in layout effects. This effect runs after them, so that
  // screens never read old data together with the new status.
  useLayoutEffect(() => {
    setStoredStatus(status);
    if (status !== 'pending') return setIsOpen(true);
    const timer = setTimeout(() => setIsOpen(true), PLATFORM_TIMEOUT);
    return () => clearTimeout(timer);
  }, [status]);

  if (!isOpen) return <LoadingAnimationScreen isPlaceholder />;
  return <PlatformStatusContext value={storedStatus}>{children}</PlatformStatusContext>;
}
