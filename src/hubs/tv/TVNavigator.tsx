import { type HubProps, RouteStack, withoutOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

export const TVNavigator = ({ sharedScreens }: HubProps) => (
  <RouteStack
    routes={[
      { name: ScreenNames.TV_SCREEN, options: { title: 'TV' } },
      ...withoutOptions(sharedScreens),
    ]}
  />
);
