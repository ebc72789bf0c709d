import { loadScreen, type Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

// All come with the forms among them, so that no step of the flow waits for a script.
const load = () => import('./formScreens');

/** They stand both among the home Wi-Fi flows and in the onboarding. */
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
