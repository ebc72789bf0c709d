type State = { type?: string; index?: number; routes: readonly { state?: State }[] };

/**
 * True if the customer has opened a screen: above the tabs, or in the current tab on top of the
 * hub's own screen.
 */
export function hasOpenedScreen({ type, routes, index = routes.length - 1 }: State): boolean {
  if (index > 0 && type !== 'tab') return true;
  const inner = routes[index]?.state;
  return !!inner && hasOpenedScreen(inner);
}
