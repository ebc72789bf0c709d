import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { type ReactNode, useEffect, useState } from 'react';
import { useSkipUnavailable } from './useSkipUnavailable';

type Props<Scripts> = {
  load: () => Promise<Scripts>;
  onUnavailable: () => void;
  children: (scripts: Scripts) => ReactNode;
};

/**
 * Renders a screen that only some customers see before the app opens. Its code loads only when it
 * is needed.
 */
export function LazyScreen<Scripts>({ load, onUnavailable, children }: Props<Scripts>) {
  const [outcome, setOutcome] = useState<{ scripts?: Scripts }>();
  useSkipUnavailable({ isReady: Boolean(outcome?.scripts), isLoading: !outcome }, onUnavailable);

  useEffect(() => {
    load().then(
      (scripts) => setOutcome({ scripts }),
      () => setOutcome({}),
    );
  }, [load]);

  return outcome?.scripts ? children(outcome.scripts) : <LoadingAnimationScreen isPlaceholder />;
}
