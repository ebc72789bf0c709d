import { onlineManager } from '@tanstack/react-query';
import { noop } from 'helpers/values';
import { type ComponentType, createElement, useEffect, useState } from 'react';
import { Platform } from 'react-native';

type Components<Name extends string, Props> = Record<Name, ComponentType<Props>>;

type Scripts<Name extends string, Props> = {
  /** Undefined until the script has loaded. */
  components?: Components<Name, Props>;
  fetch(): Promise<void>;
};

/** Expo's `import()` also returns the module itself, unless it has to download the script first. */
type Import<Module> = Promise<Module> & { _result?: Module | Promise<Module> };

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
  const [components, setComponents] = useState(() => {
    // Phones have all scripts in one bundle, so they never need the fallback.
    if (Platform.OS !== 'web' && !scripts.components) scripts.fetch().catch(noop);
    return scripts.components;
  });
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
      const loading: Import<Components<Name, Props>> = load();
      const { _result: loaded } = loading;
      scripts.components = loaded && !(loaded instanceof Promise) ? loaded : await loading;
    },
  };
  return {
    fetch: scripts.fetch,
    show: (name: Name) => (props: Props) => (
      <Lazy scripts={scripts} Fallback={Fallback} name={name} props={props} />
    ),
  };
}
