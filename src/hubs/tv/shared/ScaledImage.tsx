import { CachedImage } from 'design/images';
import { noop } from 'helpers/values';
import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { type Size, scaleImage } from './scaleImage';

type Props = {
  imageUrl: string;
  caption?: string;
  containerWidth?: number;
  /** Fixes the height. The width then follows from the picture's proportions. */
  fixedHeightOverride?: number;
  /** The size according to the content service. Needed for SVGs, whose size phones cannot read. */
  knownSize?: Size;
};

/** Renders a picture in its own proportions. Takes up no space until its size is known. */
export function ScaledImage({ imageUrl, caption, containerWidth = 0, ...given }: Props) {
  const [read, setRead] = useState<Record<string, Size>>({});
  const size = given.knownSize ?? read[imageUrl];
  const isKnown = !!size;

  useEffect(() => {
    if (isKnown) return;
    const saveSize = (width: number, height: number) =>
      setRead((others) => ({ ...others, [imageUrl]: { width, height } }));
    Image.getSize(imageUrl, saveSize, noop);
  }, [imageUrl, isKnown]);

  return (
    <CachedImage
      source={{ uri: imageUrl }}
      caption={caption}
      resizeMode="contain"
      style={scaleImage(size, containerWidth, given.fixedHeightOverride)}
      testID="scaled-image"
    />
  );
}
