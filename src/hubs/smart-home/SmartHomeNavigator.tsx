import { type HubProps, RouteStack, withoutOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

export const SmartHomeNavigator = ({ sharedScreens }: HubProps) => (
  <RouteStack
    routes={[
      { name: ScreenNames.SMART_HOME_PROSPECT_SCREEN, options: { title: 'Smart Home' } },
      ...withoutOptions(sharedScreens),
    ]}
  />
);
