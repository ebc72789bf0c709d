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
      // A picture that fails leaves a tile of its own shape, and the page keeps its layout.
      style={{ aspectRatio }}
      blurHash={blurhash?.blurHash}
      caption={caption}
      testID={image ? `${image.uid}-image` : undefined}
    />
  );
}
