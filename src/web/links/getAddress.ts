import type { Address } from './deeplinkConfiguration';

type State = { index?: number; routes: readonly { name: string; state?: State }[] };

/**
 * Where the browser says we are. A screen without an address keeps that of the place beneath it,
 * and nothing a screen was opened with gets into the browser's history.
 */
export function getAddress(
  { routes, index = routes.length - 1 }: State,
  addresses: Record<string, Address>,
): string {
  const open = routes.slice(0, index + 1).findLast(({ name }) => name in addresses);
  const address = open && addresses[open.name];
  if (!address) return '';
  if (typeof address === 'string') return `/${address}`;
  return `/${address.path}${open.state ? getAddress(open.state, address.screens) : ''}`;
}
