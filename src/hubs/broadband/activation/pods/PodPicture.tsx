import { PodImage } from 'content/media';
import { responsiveHeight } from 'design/theme';

const size = { height: responsiveHeight(245) };

/** The content pod's first picture, or the one named, drawn whole. */
export const PodPicture = ({ mediaKey }: { mediaKey?: string }) => (
  <PodImage {...(mediaKey ? { mediaKey } : { mediaIndex: 0 })} resizeMode="contain" style={size} />
);
