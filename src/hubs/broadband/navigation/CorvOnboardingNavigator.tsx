import { CardStyleInterpolators } from '@react-navigation/stack';
import { type Route, RouteStack, withOptions } from 'design/navigation';
import { useWithoutTabBarMargin } from 'design/tabBar';
import { ScreenNames } from 'helpers/screens';
import { useState } from 'react';
import { Platform } from 'react-native';
import { CorvaneProvider } from '../network/provider';
import { type Journey, OnboardingContext } from '../network/provider/OnboardingContext';
import { downtimeIntroductionRoute, scheduleRoutes, scheduleSummaryRoute } from './downtimeRoutes';
import { profileRoutes } from './profileRoutes';
import { slideFromRight } from './slideFromRight';

/** Only iPhones let an app join a network. */
const joiningWifi: Route[] = [
  { name: ScreenNames.CORV_HUB_ONBOARDING_RETRY_DEVICE_CONNECTION },
  { name: ScreenNames.CORV_HUB_ONBOARDING_CONFIRM_DEVICE_CONNECTION },
  { name: ScreenNames.CORV_HUB_ONBOARDING_DEVICE_CONNECTION_ERROR },
];

// Opened without a screen, it shows the first.
const screens: Route[] = [
  { name: ScreenNames.CORV_HUB_ONBOARDING_LANDING_MODAL },
  { name: ScreenNames.CORV_HUB_ONBOARDING_RETURN_HUB_MODAL },
  { name: ScreenNames.CORV_HUB_ONBOARDING_MODAL },
  {
    name: ScreenNames.CORV_HUB_ACTIVATED_MODAL,
    options: { cardStyleInterpolator: CardStyleInterpolators.forFadeFromCenter },
  },
  { name: ScreenNames.CORV_HUB_ACTIVATING_MODAL },
  { name: ScreenNames.CORV_ACTIVATION_HELP_MODAL },
  { name: ScreenNames.CORV_FIRMWARE_UPDATE_HELP_MODAL },
  { name: ScreenNames.CORV_FEATURE_ONBOARD_CONNECT_WIFI },
  ...(Platform.OS === 'ios' ? joiningWifi : []),
  { name: ScreenNames.CORV_FEATURE_ONBOARD_NOTIFICATIONS },
  { name: ScreenNames.CORV_FEATURE_ONBOARD_ADVANCED_SECURITY },
  { name: ScreenNames.CORV_ONBOARDING_PROFILES },
  ...profileRoutes,
  downtimeIntroductionRoute,
  ...scheduleRoutes,
  scheduleSummaryRoute,
  { name: ScreenNames.CORV_CONNECT_MORE_DEVICES },
];

const routes = withOptions({ ...slideFromRight, presentation: 'modal' }, screens);

/** The opener gives the journey to the screen that it names. */
type Props = { route: { params?: { params?: { journeyKey?: Journey } } } };

/** From the hub in its box to the first profile and its downtime. */
export function CorvOnboardingNavigator({ route }: Props) {
  // Each step inside replaces the parameters, so the first ones are kept.
  const [onboarding] = useState({ journey: route.params?.params?.journeyKey ?? 'Onboarding' });
  useWithoutTabBarMargin();

  return (
    <CorvaneProvider>
      <OnboardingContext value={onboarding}>
        <RouteStack routes={routes} />
      </OnboardingContext>
    </CorvaneProvider>
  );
}
