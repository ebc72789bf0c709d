import { loadScreen, type Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

/** Shared, because the onboarding opens from the Broadband tab, a home Wi-Fi flow and a link. */
export const onboardingRoute: Route = {
  name: ScreenNames.CORV_ONBOARDING_NAVIGATOR,
  component: loadScreen(() => import('./CorvOnboardingNavigator'), 'CorvOnboardingNavigator'),
  options: { presentation: 'modal' },
};
