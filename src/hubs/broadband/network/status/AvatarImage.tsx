import { PodImage } from 'content/media';
import { Pod } from 'content/pod';
import { AVATARS_POD, toMediaKey } from '../model';

type Props = {
  /** From one of the avatar tables, or a media key of their pod. */
  uri?: string;
  size?: number;
};

/** The picture of a profile or a schedule, on a page that holds the avatars' pod. */
export const AvatarImage = ({ uri = '', size = 48 }: Props) => (
  <Pod podKey={AVATARS_POD}>
    {/* Without a caption: it stands beside a name. */}
    <PodImage mediaKey={toMediaKey(uri)} caption="" style={{ width: size, height: size }} rounded />
  </Pod>
);
