import { BroadbandIconType } from 'core/gateway/schema';
import type { Maybe } from './records';

/** The content pod with all avatar pictures. Every page that shows an avatar must include it. */
export const AVATARS_POD = 'zuviz3.corv.avatars';

export type Avatar = { identifier: BroadbandIconType; uri: string };

const avatar = (identifier: BroadbandIconType, name: string): Avatar => ({
  identifier,
  uri: `cms:zuviz3.corv.avatar.${name}`,
});

/** In display order. The first is the default. */
export const ProfileIconTypeArray = [
  avatar(BroadbandIconType.GroupAvatar_1, 'avatar1'),
  avatar(BroadbandIconType.GroupAvatar_2, 'avatar2'),
  avatar(BroadbandIconType.GroupAvatar_3, 'avatar3'),
  avatar(BroadbandIconType.GroupAvatar_4, 'avatar4'),
  avatar(BroadbandIconType.GroupAvatar_5, 'avatar5'),
  avatar(BroadbandIconType.GroupAvatar_6, 'avatar6'),
  avatar(BroadbandIconType.GroupAvatar_7, 'avatar7'),
  avatar(BroadbandIconType.GroupAvatar_8, 'avatar8'),
] as const;

/** In display order. The first is the default. */
export const ScheduleIconTypeArray = [
  avatar(BroadbandIconType.DowntimeAvatar_3, 'donotdisturb'),
  avatar(BroadbandIconType.DowntimeAvatar_4, 'bedtime'),
  avatar(BroadbandIconType.DowntimeAvatar_1, 'homework'),
  avatar(BroadbandIconType.DowntimeAvatar_2, 'dinner'),
] as const;

const findUri = (avatars: readonly Avatar[], reference: Maybe<string>) =>
  avatars.find(({ identifier }) => identifier === reference)?.uri;

export const getAvatarUriByIconType = (iconReference?: Maybe<string>) =>
  findUri(ProfileIconTypeArray, iconReference) ?? ProfileIconTypeArray[0].uri;

export const getScheduleIconByIconType = ({ iconReference }: { iconReference?: Maybe<string> }) =>
  iconReference ? findUri(ScheduleIconTypeArray, iconReference) : ScheduleIconTypeArray[0].uri;

/** Returns the key of an avatar's picture in the content pod `AVATARS_POD`. */
export const toMediaKey = (uri: string) => uri.replace(/^cms:/, '');
