import { ErrorLayout } from 'design/status/ErrorLayout';
import { LoadingLayout } from 'design/status/LoadingLayout';
import { type ComponentType, createElement, useCallback, useEffect, useState } from 'react';

type Components<Name extends string, Props> = Record<Name, ComponentType<Props>>;

type LaterProps<Name extends string, Props> = {
  /** What has been fetched so far. */
  getLoaded(): Components<Name, Props> | undefined;
  fetch(): Promise<void>;
  Waiting: ComponentType;
  name: Name;
  props: Props;
};

function Later<Name extends string, Props extends object>({
  getLoaded,
  fetch,
  Waiting,
  name,
  props,
}: LaterProps<Name, Props>) {
  const [components, setComponents] = useState(getLoaded);
  const [failure, setFailure] = useState<unknown>();

  const fetchNow = useCallback(() => {
    setFailure(undefined);
    fetch().then(() => setComponents(getLoaded()), setFailure);
  }, [fetch, getLoaded]);
  useEffect(() => {
    if (!components) fetchNow();
  }, [components, fetchNow]);

  if (components) return createElement(components[name], props);
  return failure ? <ErrorLayout error={failure} onPress={fetchNow} /> : <Waiting />;
}

/**
 * Scripts that are fetched when one of their components is first shown. React's own `lazy` would
 * hold each of them back for 300 ms after the last.
 */
export function loadLater<Name extends string, Props extends object>(
  load: () => Promise<Components<Name, Props>>,
  Waiting: ComponentType = LoadingLayout,
) {
  let loaded: Components<Name, Props> | undefined;
  const getLoaded = () => loaded;
  const fetch = async () => {
    loaded = await load();
  };
  return {
    fetch,
    show: (name: Name) => (props: Props) => (
      <Later getLoaded={getLoaded} fetch={fetch} Waiting={Waiting} name={name} props={props} />
    ),
  };
}

/** A screen with scripts of its own: `loadScreen(() => import('…'), 'HomeNavigator')`. */
export const loadScreen = <Name extends string, Props extends object>(
  load: () => Promise<Components<Name, Props>>,
  name: Name,
) => loadLater(load).show(name);
