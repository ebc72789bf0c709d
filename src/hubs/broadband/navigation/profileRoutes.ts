import { loadScreen, type Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

// All profile screens load from the same bundle, so that later steps open without waiting for a
// script.
const load = () => import('./formScreens');

/** Used in the home Wi-Fi modals and in the onboarding. */
export const profileRoutes: Route[] = [
  {
    name: ScreenNames.CORV_INTRODUCING_PROFILES_MODAL,
    component: loadScreen(load, 'IntroducingProfiles'),
  },
  {
    name: ScreenNames.CORV_PERSONALISE_PROFILE,
    component: loadScreen(load, 'PersonaliseProfile'),
  },
  {
    name: ScreenNames.CORV_CREATE_PROFILE_SCREEN,
    component: loadScreen(load, 'CreateProfileScreen'),
  },
  {
    name: ScreenNames.CORV_PROFILE_UPDATED,
    component: loadScreen(load, 'ProfileUpdatedSuccessScreen'),
  },
  {
    name: ScreenNames.CORV_EDIT_PROFILE_DETAILS_MODAL,
    component: loadScreen(load, 'EditProfileDetailScreen'),
  },
];
