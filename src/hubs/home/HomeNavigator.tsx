import { useAppDispatch } from 'core/store';
import { setToastConfiguration } from 'core/store/toastSlice';
import { type HubProps, loadScreen, RouteStack } from 'design/navigation';
import { useTabBarHeight } from 'design/tabBar';
import { ScreenNames } from 'helpers/screens';
import { useEffect } from 'react';
import { LoadProfiler } from 'telemetry/metrics/LoadProfiler';
import { HomeScreen } from './screen/HomeScreen';

const OfferScreen = loadScreen(
  () => import('shop/offers/destination/CustomerOffersDestinationScreen'),
  'CustomerOffersDestinationScreen',
);

export function HomeNavigator({ sharedScreens }: HubProps) {
  const dispatch = useAppDispatch();
  const offsetBottom = useTabBarHeight();

  useEffect(() => {
    dispatch(setToastConfiguration({ offsetBottom }));
  }, [offsetBottom, dispatch]);

  return (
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
}
