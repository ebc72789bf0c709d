import { ScreenWithHeader } from 'design/frames';
import {
  type HubProps,
  loadScreen,
  type Route,
  RouteStack,
  withoutOptions,
} from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';
import { LoadProfiler } from 'telemetry/metrics/LoadProfiler';
import { BroadbandHubScreen } from '../hubScreen/BroadbandHubScreen';
import { CorvaneProvider } from '../network/provider';
import { CorvScreenNavigator } from './CorvScreenNavigator';
import { onboardingRoute } from './onboardingRoute';
import { podRoute } from './podRoute';
import { useFirstBroadbandScreen } from './useFirstBroadbandScreen';

const salesPages: Route[] = [
  {
    name: ScreenNames.BROADBAND_PROSPECT_SCREEN_NATIVE_ROI,
    component: loadScreen(
      () => import('../sales/ireland/BroadbandProspectScreenROI'),
      'BroadbandProspectScreenROI',
    ),
    options: { title: 'Broadband' },
  },
  {
    name: ScreenNames.BROADBAND_PROSPECT_SCREEN_NATIVE,
    component: loadScreen(
      () => import('../sales/britain/BroadbandProspectScreen'),
      'BroadbandProspectScreen',
    ),
    options: { title: 'Broadband' },
  },
  {
    name: ScreenNames.BROADBAND_PROSPECT_GAMING,
    component: loadScreen(() => import('../sales/gaming/GamingScreen'), 'GamingScreen'),
    options: slideFromRight,
  },
  {
    name: ScreenNames.BROADBAND_FULL_FIBRE,
    component: loadScreen(() => import('../sales/fullFibre/FullFibreScreen'), 'FullFibreScreen'),
    options: slideFromRight,
  },
  {
    name: ScreenNames.BROADBAND_VIRGIN_MEDIA_MODAL,
    component: loadScreen(
      () => import('../sales/switching/VirginMediaInfoModal'),
      'VirginMediaInfoModal',
    ),
    options: { presentation: 'modal' },
  },
];

const BroadbandScreen = loadScreen(
  () => import('../sales/introduction/BroadbandScreen'),
  'BroadbandScreen',
);

const hubScreen: Route = {
  name: ScreenNames.BROADBAND_HUB_SCREEN,
  component: BroadbandHubScreen,
  options: { title: 'Broadband' },
};

const homeWifiFlows: Route[] = [
  {
    name: ScreenNames.CORV_SCREEN_NAVIGATOR,
    component: CorvScreenNavigator,
    options: slideFromRight,
  },
  podRoute,
  onboardingRoute,
];

export function BroadbandNavigator({ sharedScreens }: HubProps) {
  const { firstScreen, refetchProfile, hasFailed } = useFirstBroadbandScreen();

  return (
    <LoadProfiler>
      {firstScreen ? (
        <CorvaneProvider>
          <RouteStack
            // A stack keeps its first `initialRouteName`, so the hub needs a new one.
            key={firstScreen}
            initialRouteName={firstScreen}
            routes={[
              // Without these routes, no back button returns to the sales pages after a purchase.
              ...(firstScreen === ScreenNames.BROADBAND_HUB_SCREEN ? [] : salesPages),
              {
                name: ScreenNames.BROADBAND_SCREEN,
                component: BroadbandScreen,
                initialParams: { refetchProfile },
              },
              hubScreen,
              ...withoutOptions(sharedScreens),
              ...homeWifiFlows,
            ]}
          />
        </CorvaneProvider>
      ) : (
        <ScreenWithHeader isLoading={!hasFailed} isError={hasFailed} retry={refetchProfile} />
      )}
    </LoadProfiler>
  );
}
