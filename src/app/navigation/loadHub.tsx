import type { HubProps, Route } from 'design/navigation';
import { loadScreen } from 'design/navigation/loadScreen';
import type { ComponentType } from 'react';
import { getSharedScreens } from './dynamicScreens';

/**
 * Returns a hub's navigator, which is loaded when it is first opened. It receives the screens that
 * all hubs share.
 */
export function loadHub<Name extends string>(
  load: () => Promise<Record<Name, ComponentType<HubProps>>>,
  name: Name,
  getFurtherScreens: () => readonly Route[] = () => [],
) {
  const Hub = loadScreen<Record<string, ComponentType<HubProps>>, string>(load, name);
  const getScreens = () => [...getFurtherScreens(), ...getSharedScreens()];
  return Object.assign(() => <Hub sharedScreens={getScreens()} />, { fetch: Hub.fetch });
}
