import type { StackNavigatorProps } from '@react-navigation/stack';

/**
 * If another route has become a stack's first one, opens its screen underneath those that stay open.
 * By default, the stack would be left without a first screen.
 */
export const keepFirstScreen: StackNavigatorProps['UNSTABLE_router'] = (router) => ({
  getStateForRouteNamesChange(state, options) {
    const next = router.getStateForRouteNamesChange(state, options);
    const hasLostFirst = state.routes.slice(1).some((route) => route === next.routes[0]);
    if (!hasLostFirst) return next;
    const { routes } = router.getInitialState(options);
    return { ...next, index: next.index + routes.length, routes: [...routes, ...next.routes] };
  },
});
