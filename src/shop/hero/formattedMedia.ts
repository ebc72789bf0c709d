import type { BlurHash, ContentFile, ContentMedia } from 'core/content';

export type FormattedMedia = {
  source: { uri: string };
  blurHash: string;
  altText?: string;
  height?: number;
  width?: number;
  contentType?: string;
};

export function selectFormattedMedia(
  asset?: ContentFile,
  blurHash?: BlurHash,
): FormattedMedia | undefined {
  if (!asset?.url) return;
  return {
    source: { uri: asset.url },
    blurHash: blurHash?.blurHash ?? '',
    altText: asset.description,
    height: blurHash?.imageDimensions?.height,
    width: blurHash?.imageDimensions?.width,
    contentType: asset.content_type,
  };
}

export const transformMedia = (entry?: ContentMedia) => ({
  logo: selectFormattedMedia(entry?.logo, entry?.logo_blurhash),
  media: selectFormattedMedia(entry?.asset, entry?.asset_blurhash),
});
