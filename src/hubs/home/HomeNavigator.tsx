import { type HubProps, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { LoadProfiler } from 'telemetry/metrics/LoadProfiler';
import { HomeScreen } from './HomeScreen';

export const HomeNavigator = ({ sharedScreens }: HubProps) => (
  <LoadProfiler>
    <RouteStack
      routes={[{ name: ScreenNames.HOME_SCREEN, component: HomeScreen }, ...sharedScreens]}
    />
  </LoadProfiler>
);
