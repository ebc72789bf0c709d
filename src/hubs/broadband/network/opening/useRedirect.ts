import { useEffect, useEffectEvent } from 'react';

/** Leads away from a screen as soon as it is due, even in the moment in which the screen opens. */
export function useRedirect(leadAway: () => void, isDue = true) {
  const lead = useEffectEvent(leadAway);
  useEffect(() => {
    if (!isDue) return;
    // A new navigator stores its first state after its screens' effects, over whatever they did.
    const timer = setTimeout(lead);
    return () => clearTimeout(timer);
  }, [isDue]);
}
