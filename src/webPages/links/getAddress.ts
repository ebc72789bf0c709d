import { type Addresses, pathsWithQuery } from './deeplinkConfiguration';

type Route = { name: string; state?: State };
type State = { index?: number; routes: readonly Route[] };

const needsParameters = (path: string) => path.includes(':') || pathsWithQuery.includes(path);

/**
 * Returns the path for the browser's address bar. If the open screen has no path, returns the path
 * of the screen underneath. The same applies if the path needs params, because params must not get
 * into the browser's history.
 */
export function getAddress({ routes, index = routes.length - 1 }: State, addresses: Addresses) {
  const open = routes.slice(0, index + 1);
  return open.map((route) => getOwnAddress(route, addresses)).findLast(Boolean) ?? '';
}

function getOwnAddress({ name, state }: Route, addresses: Addresses): string {
  const address = addresses[name] ?? {};
  const { path = '', screens } = typeof address === 'string' ? { path: address } : address;
  if (needsParameters(path)) return '';
  const own = path && `/${path}`;
  if (!state || !screens) return own;
  // If the open screen inside the navigator has no path, return none. The navigator's own path
  // would open a different screen.
  const inner = getAddress(state, screens);
  return inner && own + inner;
}
