import type { NavigationAction, NavigationContainerRef } from '@react-navigation/native';

type Container = Pick<
  NavigationContainerRef<ReactNavigation.RootParamList>,
  'dispatch' | 'getRootState'
>;

/** Only a browser keeps a history of its own, and needs the steps. */
export const followInSteps = (way: NavigationAction, container: Container) =>
  container.dispatch(way);
