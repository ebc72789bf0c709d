// Every screen that checks a form is loaded through this file. In scripts of their own they would
// share the validation library, and what late scripts share is fetched before the first hub.

export { PersonaliseScheduleScreen } from '../../controls/downtime/personalise/PersonaliseScheduleScreen';
export { SetScreenTimeScreen } from '../../controls/downtime/setTime/SetScreenTimeScreen';
export { CreateProfileScreen } from '../../controls/profiles/create/CreateProfileScreen';
export { IntroducingProfiles } from '../../controls/profiles/create/IntroducingProfiles';
export { PersonaliseProfile } from '../../controls/profiles/create/PersonaliseProfile';
export { ProfileUpdatedSuccessScreen } from '../../controls/profiles/create/ProfileUpdatedSuccessScreen';
export { ManageDevicesScreen } from '../../controls/profiles/devices/ManageDevicesScreen';
export { EditProfileDetailScreen } from '../../controls/profiles/edit/EditProfileDetailScreen';
export { ManageWifiScreen } from '../../settings/credentials/edit/ManageWifiScreen';
export { DmzScreen } from '../../settings/dmz/DmzScreen';
export { EnableDmzConfirmationScreen } from '../../settings/dmz/EnableDmzConfirmationScreen';
export { AddPortForwardingConfirmationScreen } from '../../settings/portForwarding/setUp/AddPortForwardingConfirmationScreen';
export { SetUpPortForwardScreen } from '../../settings/portForwarding/setUp/SetUpPortForwardScreen';
export { DeviceRenameModal } from '../screens/renameDevice/DeviceRenameModal';
