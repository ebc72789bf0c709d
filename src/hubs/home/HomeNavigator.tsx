import { type HubProps, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

export const HomeNavigator = ({ sharedScreens }: HubProps) => (
  <RouteStack
    routes={[{ name: ScreenNames.HOME_SCREEN, options: { title: 'Home' } }, ...sharedScreens]}
  />
);
