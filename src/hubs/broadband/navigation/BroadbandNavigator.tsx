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
// A module usually runs when one of its names is first used. Imported without names, this one runs as
// soon as the script has loaded in the background, and not at the first press on the tab.
import '../network/model';
import { CorvaneProvider } from '../network/provider';
import { CorvScreenNavigator } from './CorvScreenNavigator';
import { onboardingRoute } from './onboardingRoute';
import { podRoute } from './podRoute';
import { useFirstBroadbandScreen } from './useFirstBroadbandScreen';

/** The first screen is the hub, or the sales page of the customer's country. */
const firstScreens: Route[] = [
  {
    name: ScreenNames.BROADBAND_HUB_SCREEN,
    component: BroadbandHubScreen,
    options: { title: 'Broadband' },
  },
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
];

const salesPages: Route[] = [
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
  const { firstScreen, refetchProfile, hasFailed, error } = useFirstBroadbandScreen();

  return (
    <LoadProfiler>
      {firstScreen ? (
        <CorvaneProvider>
          <RouteStack
            routes={[
              // Links to another first screen open this one. So nobody sees the hub without
              // broadband.
              ...firstScreens.filter(({ name }) => name === firstScreen),
              // After a purchase, the new key closes the sales pages, and the hub opens.
              ...salesPages.map((page) => ({ ...page, navigationKey: firstScreen })),
              {
                name: ScreenNames.BROADBAND_SCREEN,
                component: BroadbandScreen,
                initialParams: { refetchProfile },
                navigationKey: firstScreen,
              },
              ...withoutOptions(sharedScreens),
              ...homeWifiFlows,
            ]}
          />
        </CorvaneProvider>
      ) : (
        <ScreenWithHeader
          isLoading={!hasFailed}
          isError={hasFailed}
          error={error}
          retry={refetchProfile}
        />
      )}
    </LoadProfiler>
  );
}
