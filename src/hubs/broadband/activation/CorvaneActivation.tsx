import { isCorvaneEnabled } from 'core/homeWifi/isCorvaneEnabled';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { type PropsWithChildren, useLayoutEffect, useState } from 'react';
import { type PlatformStatus, PlatformStatusContext } from '../network/provider/usePlatformStatus';
import { useHubActivation } from './useHubActivation';

/** Milliseconds. Bills and television must not hang on the home Wi-Fi platform. */
const longestWait = 5000;

/** Holds the app back until it is known what home Wi-Fi the customer has. Once open, it stays open. */
export function CorvaneActivation({ children }: PropsWithChildren) {
  const answer = useHubActivation();
  const [storedAnswer, setStoredAnswer] = useState<PlatformStatus>('pending');
  const [isOpen, setIsOpen] = useState(() => !isCorvaneEnabled());

  // Runs after the answers have been stored, so no screen is told of them before it can read them.
  useLayoutEffect(() => {
    setStoredAnswer(answer);
    if (answer !== 'pending') return setIsOpen(true);
    const timer = setTimeout(() => setIsOpen(true), longestWait);
    return () => clearTimeout(timer);
  }, [answer]);

  if (!isOpen) return <LoadingAnimationScreen isPlaceholder />;
  return <PlatformStatusContext value={storedAnswer}>{children}</PlatformStatusContext>;
}
