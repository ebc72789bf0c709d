// Forms load as one bundle, so that later steps of a flow open without waiting for a script.

export { PersonaliseScheduleScreen } from '../controls/downtime/personalise/PersonaliseScheduleScreen';
export { SetScreenTimeScreen } from '../controls/downtime/setTime/SetScreenTimeScreen';
export { CreateProfileScreen } from '../controls/profiles/create/CreateProfileScreen';
export { IntroducingProfiles } from '../controls/profiles/create/IntroducingProfiles';
export { PersonaliseProfile } from '../controls/profiles/create/PersonaliseProfile';
export { ProfileUpdatedSuccessScreen } from '../controls/profiles/create/ProfileUpdatedSuccessScreen';
export { ManageDevicesScreen } from '../controls/profiles/devices/ManageDevicesScreen';
export { EditProfileDetailScreen } from '../controls/profiles/edit/EditProfileDetailScreen';
export { DeviceRenameModal } from '../devices/rename/DeviceRenameModal';
export { ManageWifiScreen } from '../settings/credentials/edit/ManageWifiScreen';
export { DmzScreen } from '../settings/dmz/DmzScreen';
export { EnableDmzConfirmationScreen } from '../settings/dmz/EnableDmzConfirmationScreen';
export { AddPortForwardingConfirmationScreen } from '../settings/portForwarding/setUp/AddPortForwardingConfirmationScreen';
export { SetUpPortForwardScreen } from '../settings/portForwarding/setUp/SetUpPortForwardScreen';
