import { type Route, RouteStack, withOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { slideFromRight } from '../../network/navigation/slideFromRight';
import { CorvaneProvider } from '../../network/provider';
import { ProfileDetailScreen } from '../../network/screens/profiles/ProfileDetailScreen';
import { SelectDevicePriorityDuration } from './duration/SelectDevicePriorityDuration';
import { IntroducingDevicePrioritisation } from './introduction/IntroducingDevicePrioritisation';
import { UpsellDevicePrioritisation } from './introduction/UpsellDevicePrioritisation';
import { DevicePrioritisationIssues } from './issues/DevicePrioritisationIssues';
import { ManageDevicePrioritisation } from './manage/ManageDevicePrioritisation';
import { DevicePrioritisationEnded } from './outcome/DevicePrioritisationEnded';
import { DevicePrioritisationSuccess } from './outcome/DevicePrioritisationSuccess';
import { SelectDeviceToPrioritise } from './selectDevice/SelectDeviceToPrioritise';

// The screens are small and follow each other closely, so they are all loaded with the flow.
const screens: Route[] = [
  {
    name: ScreenNames.CORV_INTRODUCING_DEVICE_PRIORITISATION,
    component: IntroducingDevicePrioritisation,
  },
  { name: ScreenNames.CORV_DEVICE_PRIORITISATION_UPSELL, component: UpsellDevicePrioritisation },
  { name: ScreenNames.CORV_SELECT_DEVICE_TO_PRIORITISE, component: SelectDeviceToPrioritise },
  { name: ScreenNames.CORV_SELECT_PRIORITY_DURATION, component: SelectDevicePriorityDuration },
  { name: ScreenNames.CORV_DEVICE_PRIORITISATION_SUCCESS, component: DevicePrioritisationSuccess },
  { name: ScreenNames.CORV_DEVICE_PRIORITISATION_ISSUES, component: DevicePrioritisationIssues },
  { name: ScreenNames.CORV_PROFILE_DETAIL_SCREEN, component: ProfileDetailScreen },
  { name: ScreenNames.CORV_MANAGE_DEVICE_PRIORITISATION, component: ManageDevicePrioritisation },
  { name: ScreenNames.CORV_DEVICE_PRIORITISATION_ENDED, component: DevicePrioritisationEnded },
];

const routes = withOptions(slideFromRight, screens);

/** Puts one device first on the Wi-Fi for some hours, extends that, or ends it. */
export const CorvDevicePriorityNavigator = () => (
  <CorvaneProvider>
    <RouteStack routes={routes} />
  </CorvaneProvider>
);
