import type { BlurHash, ContentFile, ContentMedia } from 'core/content/model';
import { type PictureName, pictures } from '../../pictures';

/** A picture or film from the library. `logo` is a second picture, or the film's poster. */
export type MediaDraft =
  | PictureName
  | (Pick<ContentMedia, 'caption' | 'context'> & { picture: PictureName; logo?: PictureName });

/** Returns a picture or film in the format of the service's files. */
export function asset(name: PictureName) {
  const { path, alt, contentType } = pictures[name];
  return { url: path, description: alt, content_type: contentType } satisfies ContentFile;
}

export function blurHashOf(name: PictureName) {
  const { path, blurHash, width, height } = pictures[name];
  return { imageURL: path, blurHash, imageDimensions: { width, height } } satisfies BlurHash;
}

export function toMedia(key: string, draft: MediaDraft): ContentMedia {
  const { picture, logo, ...texts } = typeof draft === 'string' ? { picture: draft } : draft;
  return {
    key,
    uid: key,
    asset: asset(picture),
    asset_blurhash: blurHashOf(picture),
    asset_focal_point: { imageDimensions: blurHashOf(picture).imageDimensions },
    ...(logo && { logo: asset(logo), logo_blurhash: blurHashOf(logo) }),
    // Pictures called "…Spot" or "…Icon" need no caption, because the text beside them says the
    // same.
    caption: /(Spot|Icon)$/.test(picture) ? undefined : pictures[picture].alt,
    ...texts,
  };
}
