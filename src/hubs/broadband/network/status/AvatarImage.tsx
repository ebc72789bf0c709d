import { PodImage } from 'content/media';
import { Pod } from 'content/pod';
import { AVATARS_POD, toMediaKey } from '../model';

type Props = {
  /** From one of the avatar tables, or a media key in the content pod `AVATARS_POD`. */
  uri?: string;
  size?: number;
};

/** Renders the picture of a profile or schedule. The page must include the pod `AVATARS_POD`. */
export const AvatarImage = ({ uri = '', size = 48 }: Props) => (
  <Pod podKey={AVATARS_POD}>
    {/* No caption, because the name is shown beside the picture. */}
    <PodImage mediaKey={toMediaKey(uri)} caption="" style={{ width: size, height: size }} rounded />
  </Pod>
);
