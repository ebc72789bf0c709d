import { type HubProps, RouteStack, withoutOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

export const ProtectNavigator = ({ sharedScreens }: HubProps) => (
  <RouteStack
    routes={[
      { name: ScreenNames.PROTECT_SCREEN, options: { title: 'Protect' } },
      ...withoutOptions(sharedScreens),
    ]}
  />
);
