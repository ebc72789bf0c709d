import {
  type HubProps,
  loadScreen,
  type Route,
  RouteStack,
  withoutOptions,
} from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { LoadProfiler } from 'telemetry/metrics/LoadProfiler';
import { MobileScreen } from '../hubScreen/MobileScreen';

const routes: Route[] = [
  { name: ScreenNames.MOBILE_SCREEN, component: MobileScreen },
  {
    name: ScreenNames.MOBILE_WEB_VIEW,
    component: loadScreen(() => import('webPages/screens/WebViewModal'), 'WebViewModal'),
    options: { presentation: 'modal' },
  },
];

export const MobileNavigator = ({ sharedScreens }: HubProps) => (
  <LoadProfiler>
    <RouteStack routes={[...routes, ...withoutOptions(sharedScreens)]} />
  </LoadProfiler>
);
