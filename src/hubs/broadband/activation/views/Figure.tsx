import { PodImage } from 'content/media';
import { responsiveHeight } from 'design/theme';

type Props = { mediaKey?: string; height?: number };

/** Renders the content pod's first picture, or the one with the `mediaKey`, without cropping it. */
export const Figure = ({ mediaKey, height = responsiveHeight(245) }: Props) => (
  <PodImage
    {...(mediaKey ? { mediaKey } : { mediaIndex: 0 })}
    resizeMode="contain"
    style={{ width: '100%', height }}
  />
);
