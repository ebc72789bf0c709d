import { type HubProps, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { LoadProfiler } from 'telemetry/metrics/LoadProfiler';

export const VIPScreensNavigator = ({ sharedScreens }: HubProps) => (
  <LoadProfiler>
    <RouteStack
      routes={[{ name: ScreenNames.VIP_SCREEN, options: { title: 'VIP' } }, ...sharedScreens]}
    />
  </LoadProfiler>
);
