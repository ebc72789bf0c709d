import { getAvatarUriByIconType, type Profile } from '../model';
import { AvatarImage } from './AvatarImage';
import { IconWithStatus, type IconWithStatusProps } from './IconWithStatus';

type Props = Omit<IconWithStatusProps, 'icon' | 'iconSize' | 'image' | 'status'> & {
  profile: Profile;
  size?: number;
};

/** Renders a profile's picture, with a status dot while the profile is paused or in downtime. */
export const ProfileAvatar = ({ profile, size, ...look }: Props) => (
  <IconWithStatus
    {...look}
    image={<AvatarImage uri={getAvatarUriByIconType(profile.icon.reference)} size={size} />}
    status={profile.dotStatus}
  />
);
