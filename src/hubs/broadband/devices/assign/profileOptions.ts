import { assignDevice } from 'config/copy/homeWifi/devices';
import type { RadioOptionData } from 'design/choices';
import { sections } from 'helpers/analyticsKeys';
import { Groups, getAvatarUriByIconType, type Profile, toMediaKey } from '../../network/model';

export const unassignedProfileOption: RadioOptionData<string> = {
  title: assignDevice.unassigned,
  value: 'GROUP_AVATAR_UNASSIGNED',
  mediaKey: 'zuviz3.corv.avatar.unassigned',
  // Analytics reports this option by name. All other options are named after people, so analytics
  // reports only their positions.
  analyticsElement: `${sections.assignDeviceToProfile}-unassigned`,
};

export const getProfileOptions = (profiles: readonly Profile[]): RadioOptionData<string>[] => [
  unassignedProfileOption,
  ...Groups.sortProfilesByStatus(profiles).map(({ displayName, reference, icon }) => ({
    title: displayName,
    value: reference,
    mediaKey: toMediaKey(getAvatarUriByIconType(icon.reference)),
  })),
];
