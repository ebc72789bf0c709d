import { onlineManager } from '@tanstack/react-query';
import { type ComponentType, createElement, useEffect, useState } from 'react';

type Components<Name extends string, Props> = Record<Name, ComponentType<Props>>;

type Scripts<Name extends string, Props> = {
  /** Undefined until the script has loaded. */
  components?: Components<Name, Props>;
  fetch(): Promise<void>;
};

export type FallbackProps = { failure?: unknown; retry: () => void };

/** Rendered while a script is loading, or after loading has failed. */
type Fallback = ComponentType<FallbackProps>;

type LazyProps<Name extends string, Props> = {
  scripts: Scripts<Name, Props>;
  Fallback: Fallback;
  name: Name;
  props: Props;
};

function Lazy<Name extends string, Props extends object>(lazy: LazyProps<Name, Props>) {
  const { scripts, Fallback, name, props } = lazy;
  const [components, setComponents] = useState(scripts.components);
  const [failure, setFailure] = useState<unknown>();

  useEffect(() => {
    if (components || failure) return;
    scripts.fetch().then(() => setComponents(scripts.components), setFailure);
  }, [scripts, components, failure]);

  // Retry as soon as the device is online again.
  useEffect(() => {
    if (failure) return onlineManager.subscribe((isOnline) => isOnline && setFailure(undefined));
  }, [failure]);

  if (components) return createElement(components[name], props);
  return <Fallback failure={failure} retry={() => setFailure(undefined)} />;
}

/**
 * Loads a script when one of its components is first rendered. Used instead of `React.lazy`,
 * because React waits 300 ms between showing one lazy component and the next.
 */
export function loadLater<Name extends string, Props extends object>(
  load: () => Promise<Components<Name, Props>>,
  Fallback: Fallback,
) {
  const scripts: Scripts<Name, Props> = {
    async fetch() {
      scripts.components = await load();
    },
  };
  return {
    fetch: scripts.fetch,
    show: (name: Name) => (props: Props) => (
      <Lazy scripts={scripts} Fallback={Fallback} name={name} props={props} />
    ),
  };
}
