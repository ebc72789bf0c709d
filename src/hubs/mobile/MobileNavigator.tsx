import { type HubProps, RouteStack, withoutOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { LoadProfiler } from 'telemetry/metrics/LoadProfiler';

export const MobileNavigator = ({ sharedScreens }: HubProps) => (
  <LoadProfiler>
    <RouteStack
      routes={[
        { name: ScreenNames.MOBILE_SCREEN, options: { title: 'Mobile' } },
        ...withoutOptions(sharedScreens),
      ]}
    />
  </LoadProfiler>
);
