import { onlineManager } from '@tanstack/react-query';
import { type ComponentType, createElement, useEffect, useState } from 'react';

type Components<Name extends string, Props> = Record<Name, ComponentType<Props>>;

type Scripts<Name extends string, Props> = {
  /** Absent until they have been fetched. */
  components?: Components<Name, Props>;
  fetch(): Promise<void>;
};

export type MeanwhileProps = { failure?: unknown; retry: () => void };

/** Stands in for what is being fetched, or could not be. */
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

  // What failed for want of a network is fetched again as soon as there is one.
  useEffect(() => {
    if (failure) return onlineManager.subscribe((isOnline) => isOnline && setFailure(undefined));
  }, [failure]);

  if (components) return createElement(components[name], props);
  return <Meanwhile failure={failure} retry={() => setFailure(undefined)} />;
}

/**
 * Scripts that are fetched when one of their components is first shown. React's own `lazy` would
 * hold each of them back for 300 ms after the last.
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
