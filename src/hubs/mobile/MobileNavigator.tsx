import { type HubProps, RouteStack, withoutOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

export const MobileNavigator = ({ sharedScreens }: HubProps) => (
  <RouteStack
    routes={[
      { name: ScreenNames.MOBILE_SCREEN, options: { title: 'Mobile' } },
      ...withoutOptions(sharedScreens),
    ]}
  />
);
