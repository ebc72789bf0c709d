import { findByKeyOrIndex } from 'content/page/findContent';
import { MissingContent } from 'content/page/MissingContent';
import { usePodContext } from 'content/pod/contexts';
import type { ContentMedia } from 'core/content';
import { VideoWrapper, type VideoWrapperProps } from 'design/video';
import { locateMedia, type MediaReference } from './locateMedia';

/** Renders a video from the content service, with its logo image as the poster. */
export const CmsVideo = ({
  mediaAsset,
  ...player
}: VideoWrapperProps & { mediaAsset?: ContentMedia }) => (
  <VideoWrapper url={mediaAsset?.asset?.url} poster={mediaAsset?.logo?.url} {...player} />
);

/** Renders a video of the surrounding pod. */
export function PodVideo({ mediaKey, mediaIndex, ...player }: MediaReference & VideoWrapperProps) {
  const { pod, key: podKey } = usePodContext();
  const { key, testID } = locateMedia(podKey, { mediaKey, mediaIndex }, 'video');
  const item = findByKeyOrIndex(pod?.media, key, mediaIndex);

  return item ? (
    <CmsVideo {...player} mediaAsset={item} testID={player.testID ?? testID} />
  ) : (
    <MissingContent
      testID={`${key}.${player.optional ? 'not-loaded' : 'error'}`}
      message={`CCv2 PodVideo had no URL: ${key}`}
    />
  );
}
