import { type HubProps, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { HomeScreen } from './HomeScreen';

export const HomeNavigator = ({ sharedScreens }: HubProps) => (
  <RouteStack
    routes={[{ name: ScreenNames.HOME_SCREEN, component: HomeScreen }, ...sharedScreens]}
  />
);
