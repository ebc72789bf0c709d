import { CachedImage, FAST_IMAGE_DEFAULT_ASPECT_RATIO } from 'design/images';
import type { ImageEntry } from './section';

export function DynamicImage({ image: entry }: { image?: ImageEntry }) {
  const { image, blurhash, caption } = entry ?? {};
  const { width, height } = blurhash?.imageDimensions ?? {};
  const aspectRatio = width && height ? width / height : FAST_IMAGE_DEFAULT_ASPECT_RATIO;

  return (
    <CachedImage
      source={{ uri: image?.url }}
      aspectRatio={aspectRatio}
      // If the image fails to load, the placeholder keeps its aspect ratio, so that the page's
      // layout does not change.
      style={{ aspectRatio }}
      blurHash={blurhash?.blurHash}
      caption={caption}
      testID={image ? `${image.uid}-image` : undefined}
    />
  );
}
