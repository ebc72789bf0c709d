import type { HubProps, Route } from 'design/navigation';
import { loadScreen } from 'design/navigation/loadScreen';
import type { ComponentType } from 'react';
import { getSharedScreens } from './dynamicScreens';

/** A stack that is fetched when it is first opened, and handed the screens that all stacks share. */
export function loadHub<Name extends string>(
  load: () => Promise<Record<Name, ComponentType<HubProps>>>,
  name: Name,
  getFurtherScreens: () => readonly Route[] = () => [],
) {
  const Hub = loadScreen<Record<string, ComponentType<HubProps>>, string>(load, name);
  const getScreens = () => [...getFurtherScreens(), ...getSharedScreens()];
  return Object.assign(() => <Hub sharedScreens={getScreens()} />, { fetch: Hub.fetch });
}
