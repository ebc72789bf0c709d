import { CardStyleInterpolators } from '@react-navigation/stack';
import { loadScreen, type Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

const load = () => import('./activationScreens');

export const ActivationHandler = loadScreen(load, 'ActivationHandler');

/** The steps between plugging in the hub and creating a first profile. */
export const activationRoutes: Route[] = [
  {
    name: ScreenNames.CORV_HUB_ACTIVATED_MODAL,
    component: loadScreen(load, 'ActivatedScreen'),
    options: { cardStyleInterpolator: CardStyleInterpolators.forFadeFromCenter },
  },
  { name: ScreenNames.CORV_HUB_ACTIVATING_MODAL, component: ActivationHandler },
  {
    name: ScreenNames.CORV_ACTIVATION_HELP_MODAL,
    component: loadScreen(load, 'ActivationHelpScreen'),
  },
  {
    name: ScreenNames.CORV_FIRMWARE_UPDATE_HELP_MODAL,
    component: loadScreen(load, 'FirmwareUpdateHelpScreen'),
  },
  {
    name: ScreenNames.CORV_FEATURE_ONBOARD_CONNECT_WIFI,
    component: loadScreen(load, 'ConnectDeviceWifiDetailsScreen'),
  },
  {
    name: ScreenNames.CORV_CONNECT_MORE_DEVICES,
    component: loadScreen(load, 'ConnectMoreDevicesScreen'),
  },
  {
    name: ScreenNames.CORV_FEATURE_ONBOARD_ADVANCED_SECURITY,
    component: loadScreen(load, 'ActivateAdvancedSecurity'),
  },
  {
    name: ScreenNames.CORV_FEATURE_ONBOARD_NOTIFICATIONS,
    component: loadScreen(load, 'EnableNotificationsScreen'),
  },
  {
    name: ScreenNames.CORV_ONBOARDING_PROFILES,
    component: loadScreen(load, 'ProfilesOnboardingScreen'),
  },
];

/** Used only if the app can connect the phone to a Wi-Fi network. */
export const joiningRoutes: Route[] = [
  {
    name: ScreenNames.CORV_HUB_ONBOARDING_RETRY_DEVICE_CONNECTION,
    component: loadScreen(load, 'RetryDeviceConnectionScreen'),
  },
  {
    name: ScreenNames.CORV_HUB_ONBOARDING_CONFIRM_DEVICE_CONNECTION,
    component: loadScreen(load, 'ConfirmDeviceConnectionScreen'),
  },
  {
    name: ScreenNames.CORV_HUB_ONBOARDING_DEVICE_CONNECTION_ERROR,
    component: loadScreen(load, 'DeviceConnectionErrorScreen'),
  },
];
