import {
  type HubProps,
  loadScreen,
  type Route,
  RouteStack,
  withoutOptions,
} from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { LoadProfiler } from 'telemetry/metrics/LoadProfiler';
import { TVScreen } from '../hubScreen/TVScreen';
import { TVProspectNative } from '../prospect/landing/TVProspectNative';

const salesScreens = () => import('./salesScreens');

const routes: Route[] = [
  { name: ScreenNames.TV_SCREEN, component: TVScreen, options: { title: 'TV' } },
  {
    name: ScreenNames.TV_PROSPECT_TRENDING_NOW_CONTENT_SCREEN,
    component: loadScreen(salesScreens, 'TVTrendingNowContent'),
  },
  {
    name: ScreenNames.TV_PROSPECT_HERO_CONTENT,
    component: loadScreen(salesScreens, 'TVProspectHeroContent'),
  },
  {
    name: ScreenNames.TV_PROSPECT_ORVO_ENTERTAINMENT,
    component: loadScreen(salesScreens, 'OrvoEntertainmentScreen'),
  },
  {
    name: ScreenNames.TV_PROSPECT_ORVO_AND_NETFLIX,
    component: loadScreen(salesScreens, 'TVProspectOrvoAndNetflix'),
  },
  { name: ScreenNames.TV_PROSPECT_NATIVE_SCREEN, component: TVProspectNative },
  {
    name: ScreenNames.TV_PROSPECT_CONTENT_PACK,
    component: loadScreen(salesScreens, 'TVContentPack'),
  },
  {
    name: ScreenNames.TV_PROSPECT_HARDWARE,
    component: loadScreen(salesScreens, 'TVScreenProspectHardware'),
  },
  {
    name: ScreenNames.WEB_VIEW_SCREEN,
    component: loadScreen(() => import('webPages/screens/WebViewScreen'), 'WebViewScreen'),
  },
  {
    name: ScreenNames.TV_PRODUCT_DESCRIPTION_SCREEN,
    component: loadScreen(
      () => import('shop/productPage/TvProductDescriptionScreen'),
      'TvProductDescriptionScreen',
    ),
  },
];

export const TVNavigator = ({ sharedScreens }: HubProps) => (
  <LoadProfiler>
    <RouteStack routes={[...routes, ...withoutOptions(sharedScreens)]} />
  </LoadProfiler>
);
