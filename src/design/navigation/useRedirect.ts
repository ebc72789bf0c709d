import { useEffect, useEffectEvent } from 'react';

/** Leaves the current screen as soon as `isDue` is true, even while the screen is opening. */
export function useRedirect(redirect: () => void, isDue = true) {
  const startRedirect = useEffectEvent(redirect);
  useEffect(() => {
    if (!isDue) return;
    // Waits for the next task, because a new navigator stores its initial state after the effects
    // of its screens and would overwrite the redirect.
    const timer = setTimeout(startRedirect);
    return () => clearTimeout(timer);
  }, [isDue]);
}
