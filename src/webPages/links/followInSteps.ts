import type { NavigationAction, NavigationContainerRef } from '@react-navigation/native';

type Container = Pick<
  NavigationContainerRef<ReactNavigation.RootParamList>,
  'dispatch' | 'getRootState'
>;

/**
 * Follows a link in a single step. Browsers need several steps, because each step gets its own
 * entry in their history.
 */
export const followInSteps = (action: NavigationAction, container: Container) =>
  container.dispatch({ ...action, target: container.getRootState()?.key });
