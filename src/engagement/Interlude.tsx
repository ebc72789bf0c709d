import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { type ReactNode, useEffect, useState } from 'react';
import { useWayOut } from './useWayOut';

type Props<Scripts> = {
  load: () => Promise<Scripts>;
  onUnavailable: () => void;
  children: (scripts: Scripts) => ReactNode;
};

/** A screen before the app that few starts need: its scripts are fetched only when it is due. */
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
