import { loadScreen, type Route, RouteStack, withOptions } from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';
import { CorvaneProvider } from '../network/provider';
import { DisplayWifiSettingsScreen } from '../settings/credentials/display/DisplayWifiSettingsScreen';
import { downtimeIntroductionRoute, scheduleRoutes } from './downtimeRoutes';
import { onboardingRoute } from './onboardingRoute';
import { profileRoutes } from './profileRoutes';

const modals: Route[] = [
  // Bundled with the navigator, so that the screen can request the Wi-Fi password without first
  // loading a script. The password is never written to storage, so it often has to be requested.
  { name: ScreenNames.CORV_DISPLAY_WIFI_SETTINGS_SCREEN, component: DisplayWifiSettingsScreen },
  downtimeIntroductionRoute,
  {
    name: ScreenNames.CORV_PAUSE_DEVICE_SCREEN,
    component: loadScreen(() => import('../controls/pause/PauseDeviceScreen'), 'PauseDeviceScreen'),
  },
  {
    name: ScreenNames.CORV_PAUSE_PROFILE_SCREEN,
    component: loadScreen(
      () => import('../controls/pause/ProfilePauseScreen'),
      'ProfilePauseScreen',
    ),
  },
  {
    name: ScreenNames.CORV_ASSIGN_DEVICE_MODAL,
    component: loadScreen(() => import('../devices/assign/AssignDeviceModal'), 'AssignDeviceModal'),
  },
  {
    name: ScreenNames.CORV_CONNECT_MORE_DEVICES,
    component: loadScreen(
      () => import('../activation/connectDevice/ConnectMoreDevicesScreen'),
      'ConnectMoreDevicesScreen',
    ),
  },
  {
    name: ScreenNames.PACKAGE_PLAYBACK_MODAL,
    component: loadScreen(
      () => import('../package/modal/PackagePlaybackScreen'),
      'PackagePlaybackScreen',
    ),
  },
  {
    name: ScreenNames.FULL_FIBRE_REGISTERED_MODAL,
    component: loadScreen(
      () => import('../sales/fullFibre/FullFibreRegisteredScreen'),
      'FullFibreRegisteredScreen',
    ),
  },
  {
    name: ScreenNames.CORV_HUB_INACTIVE_MODAL,
    component: loadScreen(() => import('../activation/HubInactive'), 'HubInactive'),
  },
];

const cards: Route[] = [
  ...profileRoutes,
  ...scheduleRoutes,
  {
    name: ScreenNames.CORV_ADVANCED_WIFI_SCREEN,
    component: loadScreen(
      () => import('../settings/advanced/AdvancedWifiSettingScreen'),
      'AdvancedWifiSettingScreen',
    ),
  },
  {
    name: ScreenNames.CORV_DISABLE_WIFI_SCREEN,
    component: loadScreen(() => import('../settings/advanced/DisableWifi'), 'DisableWifi'),
  },
  {
    name: ScreenNames.CORV_WIFI_SECURITY,
    component: loadScreen(
      () => import('../settings/security/WifiSecurityModal'),
      'WifiSecurityModal',
    ),
  },
  {
    name: ScreenNames.CORV_PORT_FORWARDING_INTRO_SCREEN,
    component: loadScreen(
      () => import('../settings/portForwarding/PortForwardingIntro'),
      'PortForwardingIntro',
    ),
  },
  {
    name: ScreenNames.CORV_DMZ_SCREEN,
    component: loadScreen(() => import('./formScreens'), 'DmzScreen'),
  },
  {
    name: ScreenNames.CORV_DMZ_CONFIRMATION,
    component: loadScreen(() => import('./formScreens'), 'EnableDmzConfirmationScreen'),
  },
  {
    name: ScreenNames.CORV_SET_UP_PORT_FORWARD_SCREEN,
    component: loadScreen(() => import('./formScreens'), 'SetUpPortForwardScreen'),
  },
  {
    name: ScreenNames.CORV_MANAGE_WIFI_SCREEN,
    component: loadScreen(() => import('./formScreens'), 'ManageWifiScreen'),
  },
  {
    name: ScreenNames.CORV_MANAGE_DEVICES_MODAL,
    component: loadScreen(() => import('./formScreens'), 'ManageDevicesScreen'),
  },
  {
    name: ScreenNames.CORV_DEVICE_RENAME_MODAL,
    component: loadScreen(() => import('./formScreens'), 'DeviceRenameModal'),
  },
  {
    name: ScreenNames.CORV_ORVO_PROTECT_UPSELL_MODAL,
    component: loadScreen(() => import('../insuranceOffer/OrvoProtectUpsell'), 'OrvoProtectUpsell'),
  },
  {
    name: ScreenNames.CORV_CONNECTION_INSTRUCTIONS,
    component: loadScreen(
      () => import('../activation/connectDevice/ConnectionInstructionsScreen'),
      'ConnectionInstructionsScreen',
    ),
  },
  {
    name: ScreenNames.CORV_ETHERNET_CONNECTION_SCREEN,
    component: loadScreen(
      () => import('../activation/connectDevice/ConnectViaEthernetScreen'),
      'ConnectViaEthernetScreen',
    ),
  },
  {
    name: ScreenNames.CORV_WPS_CONNECT_SCREEN,
    component: loadScreen(
      () => import('../settings/wps/ConnectWithWpsScreen'),
      'ConnectWithWpsScreen',
    ),
  },
  {
    name: ScreenNames.CORV_ADD_PORT_FORWARDING_CONFIRMATION_SCREEN,
    component: loadScreen(() => import('./formScreens'), 'AddPortForwardingConfirmationScreen'),
  },
  {
    name: ScreenNames.CORV_RESUME_FEATURE_ONBOARDING_SET_UP,
    component: loadScreen(
      () => import('../activation/checklist/ResumeFeatureOnboardingSetup'),
      'ResumeFeatureOnboardingSetup',
    ),
  },
  onboardingRoute,
  {
    name: ScreenNames.CORV_DEVICE_PRIORITISATION_NAVIGATOR,
    component: loadScreen(
      () => import('./CorvDevicePriorityNavigator'),
      'CorvDevicePriorityNavigator',
    ),
  },
];

const routes = [
  ...withOptions({ presentation: 'modal' }, modals),
  ...withOptions(slideFromRight, cards),
];

/** The screens that change the home network, opened above the tabs. */
export function CorvModalNavigator() {
  return (
    <CorvaneProvider>
      <RouteStack routes={routes} />
    </CorvaneProvider>
  );
}
