import { type HubProps, RouteStack, withoutOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

export const BroadbandNavigator = ({ sharedScreens }: HubProps) => (
  <RouteStack
    routes={[
      { name: ScreenNames.BROADBAND_HUB_SCREEN, options: { title: 'Broadband' } },
      ...withoutOptions(sharedScreens),
    ]}
  />
);
