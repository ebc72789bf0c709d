import type { NavigationAction, NavigationContainerRef } from '@react-navigation/native';

type Container = Pick<
  NavigationContainerRef<ReactNavigation.RootParamList>,
  'dispatch' | 'getRootState'
>;

/**
 * Follows a link in a single step. Only browsers need several steps, for the sake of their history.
 */
export const followInSteps = (action: NavigationAction, container: Container) =>
  container.dispatch(action);
