import { type HubProps, loadScreen, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { LoadProfiler } from 'telemetry/metrics/LoadProfiler';
import { HomeScreen } from '../hubScreen/HomeScreen';

const OfferScreen = loadScreen(
  () => import('shop/offers/destination/CustomerOffersDestinationScreen'),
  'CustomerOffersDestinationScreen',
);

export const HomeNavigator = ({ sharedScreens }: HubProps) => (
  <LoadProfiler>
    <RouteStack
      routes={[
        { name: ScreenNames.HOME_SCREEN, component: HomeScreen },
        ...sharedScreens,
        { name: ScreenNames.CUSTOMER_CONTENT_OFFERS_DESTINATION_SCREEN, component: OfferScreen },
      ]}
    />
  </LoadProfiler>
);
