import { protect } from 'config/copy/smartHome';
import { type HubProps, type Route, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { ProtectScreen } from '../protect/ProtectScreen';

const routes: Route[] = [
  { name: ScreenNames.PROTECT_SCREEN, component: ProtectScreen, options: { title: protect.title } },
];

export const ProtectNavigator = ({ sharedScreens }: HubProps) => (
  <RouteStack routes={[...routes, ...sharedScreens]} />
);
