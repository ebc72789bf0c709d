import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { type ReactNode, useEffect, useState } from 'react';
import { useWayOut } from './useWayOut';

type Props<Scripts> = {
  load: () => Promise<Scripts>;
  onUnavailable: () => void;
  children: (scripts: Scripts) => ReactNode;
};

/**
 * Renders a screen that rarely appears before the app opens. Its code loads only when it is needed.
 */
export function Interlude<Scripts>({ load, onUnavailable, children }: Props<Scripts>) {
  const [outcome, setOutcome] = useState<{ scripts?: Scripts }>();
  useWayOut({ isReady: Boolean(outcome?.scripts), isOnItsWay: !outcome }, onUnavailable);

  useEffect(() => {
    load().then(
      (scripts) => setOutcome({ scripts }),
      () => setOutcome({}),
    );
  }, [load]);

  return outcome?.scripts ? children(outcome.scripts) : <LoadingAnimationScreen isPlaceholder />;
}
