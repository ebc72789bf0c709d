import { loadScreen, type Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

/** The onboarding opens from the Broadband tab, from a home Wi-Fi flow and from a link. */
export const onboardingRoute: Route = {
  name: ScreenNames.CORV_ONBOARDING_NAVIGATOR,
  component: loadScreen(() => import('./CorvOnboardingNavigator'), 'CorvOnboardingNavigator'),
  options: { presentation: 'modal' },
};
