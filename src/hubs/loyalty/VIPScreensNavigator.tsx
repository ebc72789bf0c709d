import { type HubProps, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

export const VIPScreensNavigator = ({ sharedScreens }: HubProps) => (
  <RouteStack
    routes={[{ name: ScreenNames.VIP_SCREEN, options: { title: 'VIP' } }, ...sharedScreens]}
  />
);
