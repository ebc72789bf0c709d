import type { Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

/** They stand both among the home Wi-Fi flows and in the onboarding. */
export const profileRoutes: Route[] = [
  { name: ScreenNames.CORV_INTRODUCING_PROFILES_MODAL },
  { name: ScreenNames.CORV_PERSONALISE_PROFILE },
  { name: ScreenNames.CORV_CREATE_PROFILE_SCREEN },
  { name: ScreenNames.CORV_PROFILE_UPDATED },
  { name: ScreenNames.CORV_EDIT_PROFILE_DETAILS_MODAL },
];
