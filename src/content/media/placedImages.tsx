import { findByKeyOrIndex } from 'content/page/findContent';
import { MissingContent } from 'content/page/MissingContent';
import { usePodContext, usePodSection } from 'content/pod/contexts';
import { resolveKey } from 'helpers/screens';
import { CmsImage, type CmsImageProps } from './CmsImage';
import { locateMedia, type MediaPlace } from './locateMedia';

type Look = Omit<CmsImageProps, 'mediaAsset'>;

/** A picture of the pod around it. Screen readers hear the editors' caption, or the one given. */
export function PodImage({ mediaKey, mediaIndex, caption, ...look }: MediaPlace & Look) {
  const { pod, key: podKey } = usePodContext();
  const place = locateMedia(podKey, { mediaKey, mediaIndex });
  const item = findByKeyOrIndex(pod?.media, place.key, mediaIndex);
  return <Found {...look} place={place} mediaAsset={item} caption={caption ?? item?.caption} />;
}

/** A picture of the section around it. */
export function SectionImage({
  mediaKey,
  mediaIndex,
  ...look
}: MediaPlace & Omit<Look, 'caption'>) {
  const { key: podKey } = usePodContext();
  const { section, key: sectionKey } = usePodSection();
  const place = locateMedia(sectionKey, { mediaKey, mediaIndex });
  const item = findByKeyOrIndex(section?.media, resolveKey(podKey, place.key), mediaIndex);
  return <Found {...look} place={place} mediaAsset={item} caption={item?.caption} />;
}

/** The picture of one of the pod's buttons. */
export function CtaImage({
  ctaKey,
  ctaIndex,
  ...look
}: { ctaKey?: string; ctaIndex?: number } & Look) {
  const { pod, key: podKey } = usePodContext();
  const place = locateMedia(podKey, { mediaKey: ctaKey, mediaIndex: ctaIndex });
  const item = findByKeyOrIndex(pod?.cta, place.key, ctaIndex)?.media?.[0];
  return <Found {...look} place={place} mediaAsset={item} />;
}

const Found = ({ place, ...image }: CmsImageProps & { place: ReturnType<typeof locateMedia> }) =>
  image.mediaAsset ? (
    <CmsImage {...image} testID={image.testID ?? place.testID} />
  ) : (
    <MissingContent testID={`${place.key}.error`} />
  );
