import { type HubProps, type Route, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { ProtectScreen } from '../protect/ProtectScreen';

const routes: Route[] = [
  { name: ScreenNames.PROTECT_SCREEN, component: ProtectScreen, options: { title: 'Protect' } },
];

export const ProtectNavigator = ({ sharedScreens }: HubProps) => (
  <RouteStack routes={[...routes, ...sharedScreens]} />
);
