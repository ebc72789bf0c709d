import { onlineManager } from '@tanstack/react-query';
import { type ComponentType, createElement, useEffect, useState } from 'react';

type Components<Name extends string, Props> = Record<Name, ComponentType<Props>>;

type Scripts<Name extends string, Props> = {
  /** Undefined until the script has loaded. */
  components?: Components<Name, Props>;
  fetch(): Promise<void>;
};

export type MeanwhileProps = { failure?: unknown; retry: () => void };

/** Rendered while a script is loading, or after loading has failed. */
type Meanwhile = ComponentType<MeanwhileProps>;

type LaterProps<Name extends string, Props> = {
  scripts: Scripts<Name, Props>;
  Meanwhile: Meanwhile;
  name: Name;
  props: Props;
};

function Later<Name extends string, Props extends object>(later: LaterProps<Name, Props>) {
  const { scripts, Meanwhile, name, props } = later;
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
  return <Meanwhile failure={failure} retry={() => setFailure(undefined)} />;
}

/**
 * Loads a script when one of its components is first rendered. Used instead of `React.lazy`,
 * because React waits 300 ms between showing one lazy component and the next.
 */
export function loadLater<Name extends string, Props extends object>(
  load: () => Promise<Components<Name, Props>>,
  Meanwhile: Meanwhile,
) {
  const scripts: Scripts<Name, Props> = {
    async fetch() {
      scripts.components = await load();
    },
  };
  return {
    fetch: scripts.fetch,
    show: (name: Name) => (props: Props) => (
      <Later scripts={scripts} Meanwhile={Meanwhile} name={name} props={props} />
    ),
  };
}
