import { CachedImage, FAST_IMAGE_DEFAULT_ASPECT_RATIO } from 'design/images';
import type { HubOnboardingImage } from '../choices/RadioImage';

/** The wide picture at the head of a step, if its editors have chosen one. */
export const Banner = ({ image, testID }: { image?: HubOnboardingImage; testID: string }) =>
  image?.source ? (
    <CachedImage
      source={{ uri: image.source }}
      caption={image.altText}
      aspectRatio={FAST_IMAGE_DEFAULT_ASPECT_RATIO}
      resizeMode="contain"
      testID={testID}
    />
  ) : null;
