import { ErrorLayout } from 'design/status/ErrorLayout';
import { LoadingLayout } from 'design/status/LoadingLayout';
import { type ComponentType, createElement, useEffect, useState } from 'react';

type Components<Name extends string, Props> = Record<Name, ComponentType<Props>>;

type Scripts<Name extends string, Props> = {
  /** Absent until they have been fetched. */
  components?: Components<Name, Props>;
  fetch(): Promise<void>;
};

type LaterProps<Name extends string, Props> = {
  scripts: Scripts<Name, Props>;
  Waiting: ComponentType;
  name: Name;
  props: Props;
};

function Later<Name extends string, Props extends object>(later: LaterProps<Name, Props>) {
  const { scripts, Waiting, name, props } = later;
  const [components, setComponents] = useState(scripts.components);
  const [failure, setFailure] = useState<unknown>();

  useEffect(() => {
    if (components || failure) return;
    scripts.fetch().then(() => setComponents(scripts.components), setFailure);
  }, [scripts, components, failure]);

  if (components) return createElement(components[name], props);
  if (failure) return <ErrorLayout error={failure} onPress={() => setFailure(undefined)} />;
  return <Waiting />;
}

/**
 * Scripts that are fetched when one of their components is first shown. React's own `lazy` would
 * hold each of them back for 300 ms after the last.
 */
export function loadLater<Name extends string, Props extends object>(
  load: () => Promise<Components<Name, Props>>,
  Waiting: ComponentType = LoadingLayout,
) {
  const scripts: Scripts<Name, Props> = {
    async fetch() {
      scripts.components = await load();
    },
  };
  return {
    fetch: scripts.fetch,
    show: (name: Name) => (props: Props) => (
      <Later scripts={scripts} Waiting={Waiting} name={name} props={props} />
    ),
  };
}

/** A screen with scripts of its own: `loadScreen(() => import('…'), 'HomeNavigator')`. */
export const loadScreen = <Name extends string, Props extends object>(
  load: () => Promise<Components<Name, Props>>,
  name: Name,
) => loadLater(load).show(name);
