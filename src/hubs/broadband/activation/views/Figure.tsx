import { PodImage } from 'content/media';
import { responsiveHeight } from 'design/theme';

type Props = { mediaKey?: string; height?: number };

/** The pod's first picture, or the one named, drawn whole. */
export const Figure = ({ mediaKey, height = responsiveHeight(245) }: Props) => (
  <PodImage
    {...(mediaKey ? { mediaKey } : { mediaIndex: 0 })}
    resizeMode="contain"
    style={{ width: '100%', height }}
  />
);
