import { type ComponentType, lazy } from 'react';

/** A component that is fetched when it is first shown: `loadScreen(() => import('…'), 'HomeNavigator')`. */
export const loadScreen = <Name extends string, Props>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
) => lazy<ComponentType<Props>>(async () => ({ default: (await load())[name] }));
