import { loadScreen, type Route, RouteStack } from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';

// If no screen is given, the first one opens.
const pages: Route[] = [
  {
    name: ScreenNames.CORV_DEVICES_HOME_SCREEN,
    component: loadScreen(() => import('../devices/home/DevicesHomeScreen'), 'DevicesHomeScreen'),
  },
  {
    name: ScreenNames.CORV_DEVICE_DETAIL_SCREEN,
    component: loadScreen(
      () => import('../devices/details/DeviceDetailScreen'),
      'DeviceDetailScreen',
    ),
  },
  {
    name: ScreenNames.CORV_DEVICES_SEARCH_SCREEN,
    component: loadScreen(
      () => import('../devices/search/DeviceSearchScreen'),
      'DeviceSearchScreen',
    ),
  },
  {
    name: ScreenNames.CORV_HUB_DETAIL_SCREEN,
    component: loadScreen(() => import('../devices/equipment/HubDetailScreen'), 'HubDetailScreen'),
  },
  {
    name: ScreenNames.CORV_EXTENDER_DETAIL_SCREEN,
    component: loadScreen(
      () => import('../devices/equipment/ExtenderDetailScreen'),
      'ExtenderDetailScreen',
    ),
  },
  {
    name: ScreenNames.CORV_PROFILE_DETAIL_SCREEN,
    component: loadScreen(
      () => import('../controls/profiles/details/ProfileDetailScreen'),
      'ProfileDetailScreen',
    ),
  },
  {
    name: ScreenNames.CORV_PROFILES_SCREEN,
    component: loadScreen(
      () => import('../controls/profiles/home/ProfilesHomeScreen'),
      'ProfilesHomeScreen',
    ),
  },
];

/** The full-screen pages of home Wi-Fi, inside the Broadband tab. */
export const CorvScreenNavigator = () => (
  <RouteStack routes={pages} screenOptions={slideFromRight} />
);
