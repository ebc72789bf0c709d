import type { NavigationAction, NavigationContainerRef } from '@react-navigation/native';

type Container = Pick<
  NavigationContainerRef<ReactNavigation.RootParamList>,
  'dispatch' | 'getRootState'
>;

/** Phones need no separate steps, because only browsers keep a history of their own. */
export const followInSteps = (action: NavigationAction, container: Container) =>
  container.dispatch(action);
