import { loadScreen, type Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

// The steps of creating a profile follow each other closely, so they are loaded together.
const loadCreation = () => import('./create');

/** They stand both among the home Wi-Fi flows and in the onboarding. */
export const profileRoutes: Route[] = [
  {
    name: ScreenNames.CORV_INTRODUCING_PROFILES_MODAL,
    component: loadScreen(loadCreation, 'IntroducingProfiles'),
  },
  {
    name: ScreenNames.CORV_PERSONALISE_PROFILE,
    component: loadScreen(loadCreation, 'PersonaliseProfile'),
  },
  {
    name: ScreenNames.CORV_CREATE_PROFILE_SCREEN,
    component: loadScreen(loadCreation, 'CreateProfileScreen'),
  },
  {
    name: ScreenNames.CORV_PROFILE_UPDATED,
    component: loadScreen(loadCreation, 'ProfileUpdatedSuccessScreen'),
  },
  {
    name: ScreenNames.CORV_EDIT_PROFILE_DETAILS_MODAL,
    component: loadScreen(
      () => import('./edit/EditProfileDetailScreen'),
      'EditProfileDetailScreen',
    ),
  },
];
