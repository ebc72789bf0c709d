import type { StackNavigatorProps } from '@react-navigation/stack';

export type Router = NonNullable<StackNavigatorProps['UNSTABLE_router']>;

/**
 * If another route has become a stack's first one, opens its screen underneath those that stay open.
 * By default, the stack would be left without a first screen.
 */
export const keepFirstScreen: Router = (router) => ({
  getStateForRouteNamesChange(state, options) {
    const next = router.getStateForRouteNamesChange(state, options);
    const hasLostFirst = state.routes.slice(1).some((route) => route === next.routes[0]);
    if (!hasLostFirst) return next;
    const { routes } = router.getInitialState(options);
    return { ...next, index: next.index + routes.length, routes: [...routes, ...next.routes] };
  },
});

/**
 * For a stack that customers cannot close: the one with the tabs, and each hub's. Its first screen
 * stays open, and opens only once, whatever a link or a web page pushes or replaces.
 */
export const keepHub: Router = (router) => ({
  ...keepFirstScreen(router),
  getStateForAction(state, action, options) {
    const follow = (change?: object) =>
      router.getStateForAction(state, { ...action, ...change }, options);
    const next = follow();
    if (!next || !['PUSH', 'REPLACE'].includes(action.type)) return next;

    const [hub] = state.routes;
    const opensHub = next.routes.some((route) => route !== hub && route.name === hub?.name);
    if (opensHub) return follow({ type: 'NAVIGATE', payload: { ...action.payload, pop: true } });
    return next.routes[0] === hub ? next : follow({ type: 'PUSH' });
  },
});
