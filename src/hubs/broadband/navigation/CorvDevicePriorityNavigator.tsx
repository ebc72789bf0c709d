import { type Route, RouteStack, withOptions } from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';
import { SelectDevicePriorityDuration } from '../controls/prioritisation/duration/SelectDevicePriorityDuration';
import { IntroducingDevicePrioritisation } from '../controls/prioritisation/introduction/IntroducingDevicePrioritisation';
import { UpsellDevicePrioritisation } from '../controls/prioritisation/introduction/UpsellDevicePrioritisation';
import { DevicePrioritisationIssues } from '../controls/prioritisation/issues/DevicePrioritisationIssues';
import { ManageDevicePrioritisation } from '../controls/prioritisation/manage/ManageDevicePrioritisation';
import { DevicePrioritisationEnded } from '../controls/prioritisation/outcome/DevicePrioritisationEnded';
import { DevicePrioritisationSuccess } from '../controls/prioritisation/outcome/DevicePrioritisationSuccess';
import { SelectDeviceToPrioritise } from '../controls/prioritisation/selectDevice/SelectDeviceToPrioritise';
import { ProfileDetailScreen } from '../controls/profiles/details/ProfileDetailScreen';
import { CorvaneProvider } from '../network/provider';

// The screens are small and open in quick succession, so they all load with the flow.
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

/** Gives one device priority on the Wi-Fi for some hours, extends the priority, or ends it. */
export const CorvDevicePriorityNavigator = () => (
  <CorvaneProvider>
    <RouteStack routes={routes} />
  </CorvaneProvider>
);
