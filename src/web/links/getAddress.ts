import { type Addresses, pathsWithQuery } from './deeplinkConfiguration';

type Route = { name: string; state?: State };
type State = { index?: number; routes: readonly Route[] };

const needsParameters = (path: string) => path.includes(':') || pathsWithQuery.includes(path);

/**
 * Where the browser says we are. A screen without an address keeps that of the place beneath it,
 * and so does one that needs parameters: nothing a screen was opened with gets into the history.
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
  // A navigator's path alone would open another of its screens.
  const inner = getAddress(state, screens);
  return inner && own + inner;
}
