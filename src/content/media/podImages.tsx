import { findByKeyOrIndex } from 'content/page/findContent';
import { MissingContent } from 'content/page/MissingContent';
import { usePodContext, usePodSection } from 'content/pod/contexts';
import { resolveKey } from 'helpers/screens';
import { CmsImage, type CmsImageProps } from './CmsImage';
import { locateMedia, type MediaReference } from './locateMedia';

type ImageOptions = Omit<CmsImageProps, 'mediaAsset'>;

/**
 * Renders an image of the surrounding pod. Screen readers read `caption`, or by default the caption
 * from the content.
 */
export function PodImage({
  mediaKey,
  mediaIndex,
  caption,
  ...image
}: MediaReference & ImageOptions) {
  const { pod, key: podKey } = usePodContext();
  const location = locateMedia(podKey, { mediaKey, mediaIndex });
  const item = findByKeyOrIndex(pod?.media, location.key, mediaIndex);
  return (
    <ImageOrPlaceholder
      {...image}
      location={location}
      mediaAsset={item}
      caption={caption ?? item?.caption}
    />
  );
}

/** Renders an image of the surrounding section. */
export function SectionImage({
  mediaKey,
  mediaIndex,
  ...image
}: MediaReference & Omit<ImageOptions, 'caption'>) {
  const { key: podKey } = usePodContext();
  const { section, key: sectionKey } = usePodSection();
  const location = locateMedia(sectionKey, { mediaKey, mediaIndex });
  const item = findByKeyOrIndex(section?.media, resolveKey(podKey, location.key), mediaIndex);
  return (
    <ImageOrPlaceholder {...image} location={location} mediaAsset={item} caption={item?.caption} />
  );
}

/** Renders the image of one of the pod's buttons. */
export function CtaImage({
  ctaKey,
  ctaIndex,
  ...image
}: { ctaKey?: string; ctaIndex?: number } & ImageOptions) {
  const { pod, key: podKey } = usePodContext();
  const location = locateMedia(podKey, { mediaKey: ctaKey, mediaIndex: ctaIndex });
  const item = findByKeyOrIndex(pod?.cta, location.key, ctaIndex)?.media?.[0];
  return <ImageOrPlaceholder {...image} location={location} mediaAsset={item} />;
}

const ImageOrPlaceholder = ({
  location,
  ...image
}: CmsImageProps & { location: ReturnType<typeof locateMedia> }) =>
  image.mediaAsset ? (
    <CmsImage {...image} testID={image.testID ?? location.testID} />
  ) : (
    <MissingContent testID={`${location.key}.error`} />
  );
