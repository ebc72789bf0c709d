import { loadScreen, type Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

const loadForms = () => import('./formScreens');

export const downtimeIntroductionRoute: Route = {
  name: ScreenNames.CORV_INTRODUCING_DOWNTIME_MODAL,
  component: loadScreen(
    () => import('../controls/downtime/onboarding/ScreenTimeOnboardingScreen'),
    'ScreenTimeOnboardingScreen',
  ),
};

/** The two steps for creating or editing a schedule. */
export const scheduleRoutes: Route[] = [
  {
    name: ScreenNames.CORV_PERSONALISE_SCHEDULE_MODAL,
    component: loadScreen(loadForms, 'PersonaliseScheduleScreen'),
  },
  {
    name: ScreenNames.CORV_SET_SCREEN_TIME_MODAL,
    component: loadScreen(loadForms, 'SetScreenTimeScreen'),
  },
];

/** Used only in the onboarding. */
export const scheduleSummaryRoute: Route = {
  name: ScreenNames.CORV_ONBOARDING_SCHEDULE_SUMMARY,
  component: loadScreen(
    () => import('../controls/downtime/onboarding/ScreenTimeScheduleSummaryScreen'),
    'ScreenTimeScheduleSummaryScreen',
  ),
};
