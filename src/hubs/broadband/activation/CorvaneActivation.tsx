import { isCorvaneEnabled } from 'core/homeWifi/isCorvaneEnabled';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { type PropsWithChildren, useLayoutEffect, useState } from 'react';
import { useHubActivation } from './useHubActivation';

/** Milliseconds. Bills and television must not hang on the home Wi-Fi platform. */
const longestWait = 5000;

/** Holds the app back until it is known what home Wi-Fi the customer has. Once open, it stays open. */
export function CorvaneActivation({ children }: PropsWithChildren) {
  const { isWorthWaiting } = useHubActivation();
  const [isOpen, setIsOpen] = useState(() => !isCorvaneEnabled());

  // Runs after the answers have been stored, so the first screen is drawn knowing them.
  useLayoutEffect(() => {
    if (!isWorthWaiting) return setIsOpen(true);
    const timer = setTimeout(() => setIsOpen(true), longestWait);
    return () => clearTimeout(timer);
  }, [isWorthWaiting]);

  return isOpen ? children : <LoadingAnimationScreen isPlaceholder />;
}
