export { CreateProfileScreen } from './CreateProfileScreen';
export { IntroducingProfiles } from './IntroducingProfiles';
export { PersonaliseProfile } from './PersonaliseProfile';
export { ProfileUpdatedSuccessScreen } from './ProfileUpdatedSuccessScreen';
