import { CachedImage, FAST_IMAGE_DEFAULT_ASPECT_RATIO } from 'design/images';
import type { HubOnboardingImage } from '../choices/RadioImage';

/** Renders the wide picture at the top of a step, if the content has one. */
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
