import { type HubProps, type Route, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { LoadProfiler } from 'telemetry/metrics/LoadProfiler';
import { VIPScreen } from '../hubScreen/VIPScreen';
import { VIPIneligibleScreen } from '../invitation/VIPIneligibleScreen';

const routes: Route[] = [
  { name: ScreenNames.VIP_SCREEN, component: VIPScreen, options: { title: 'VIP' } },
  { name: ScreenNames.VIP_INELIGIBLE_SCREEN, component: VIPIneligibleScreen },
];

export const VIPScreensNavigator = ({ sharedScreens }: HubProps) => (
  <LoadProfiler>
    <RouteStack routes={[...routes, ...sharedScreens]} />
  </LoadProfiler>
);
