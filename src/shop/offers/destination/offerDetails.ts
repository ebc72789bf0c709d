import { FAST_IMAGE_DEFAULT_ASPECT_RATIO } from 'design/images';

type Dimensions = { width: number; height: number };

export type OfferSummary = {
  title: string;
  subtitle: string;
  /** In Markdown. */
  description: string;
  /** The logo of the partner that makes the offer. */
  logo?: { uri?: string };
  logoDimensions?: Dimensions;
};

export type CustomerOffersDestinationParams = OfferSummary & {
  image: { uri: string };
  imageDimensions?: Dimensions;
};

export const getAspectRatio = (size?: Dimensions) =>
  size?.width && size.height ? size.width / size.height : FAST_IMAGE_DEFAULT_ASPECT_RATIO;
