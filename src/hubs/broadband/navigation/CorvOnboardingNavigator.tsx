import { type Route, RouteStack, withOptions } from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { wifiManager } from 'platform/wifi';
import { useEffect, useState } from 'react';
import { HubOnboarding } from '../activation/guides/HubOnboarding';
import { InstallationLandingScreen } from '../activation/guides/InstallationLandingScreen';
import { ReturnHubScreen } from '../activation/guides/ReturnHubScreen';
import { CorvaneProvider } from '../network/provider';
import { type Journey, OnboardingContext } from '../network/provider/OnboardingContext';
import { ActivationHandler, activationRoutes, joiningRoutes } from './activationRoutes';
import { downtimeIntroductionRoute, scheduleRoutes, scheduleSummaryRoute } from './downtimeRoutes';
import { profileRoutes } from './profileRoutes';

// If no screen is given, the first one opens.
const screens: Route[] = [
  { name: ScreenNames.CORV_HUB_ONBOARDING_LANDING_MODAL, component: InstallationLandingScreen },
  { name: ScreenNames.CORV_HUB_ONBOARDING_RETURN_HUB_MODAL, component: ReturnHubScreen },
  { name: ScreenNames.CORV_HUB_ONBOARDING_MODAL, component: HubOnboarding },
  ...activationRoutes,
  ...profileRoutes,
  downtimeIntroductionRoute,
  ...scheduleRoutes,
  scheduleSummaryRoute,
];

const getRoutes = () =>
  withOptions({ ...slideFromRight, presentation: 'modal' }, [
    ...screens,
    ...(wifiManager.canJoin() ? joiningRoutes : []),
  ]);

/** The journey is among the parameters of the screen that opens first. */
type Props = { route: { params?: { params?: { journeyKey?: Journey } } } };

/** Guides the customer from a hub in its box to a first profile and its downtime. */
export function CorvOnboardingNavigator({ route }: Props) {
  // Stored, because each step inside the navigator replaces the parameters.
  const [onboarding] = useState({ journey: route.params?.params?.journeyKey ?? 'Onboarding' });
  const [routes] = useState(getRoutes);

  // Prefetches the code of the activation screens. By the end of the guide the old hub is
  // unplugged, so there might be no network.
  useEffect(() => {
    ActivationHandler.fetch().catch(noop);
  }, []);

  return (
    <CorvaneProvider>
      <OnboardingContext value={onboarding}>
        <RouteStack routes={routes} />
      </OnboardingContext>
    </CorvaneProvider>
  );
}
