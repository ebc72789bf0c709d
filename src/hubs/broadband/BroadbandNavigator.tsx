import { type HubProps, RouteStack, withoutOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { LoadProfiler } from 'telemetry/metrics/LoadProfiler';

export const BroadbandNavigator = ({ sharedScreens }: HubProps) => (
  <LoadProfiler>
    <RouteStack
      routes={[
        { name: ScreenNames.BROADBAND_HUB_SCREEN, options: { title: 'Broadband' } },
        ...withoutOptions(sharedScreens),
      ]}
    />
  </LoadProfiler>
);
