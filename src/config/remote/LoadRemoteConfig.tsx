import { type ComponentType, type PropsWithChildren, useEffect, useState } from 'react';
import { fetchFirebase } from './fetchFirebase';

type Props = PropsWithChildren<{ Splash: ComponentType<{ isPlaceholder: boolean }> }>;

/** Shows the splash until the first fetch has succeeded or failed. */
export function LoadRemoteConfig({ Splash, children }: Props) {
  const { isLoading } = useLoadRemoteConfig();
  return isLoading ? <Splash isPlaceholder /> : children;
}

export function useLoadRemoteConfig() {
  const [state, setState] = useState({ isLoading: true, isError: false });

  useEffect(() => {
    fetchFirebase().then(
      () => setState({ isLoading: false, isError: false }),
      () => setState({ isLoading: false, isError: true }),
    );
  }, []);

  return state;
}
