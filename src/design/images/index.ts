export {
  CachedImage,
  FAST_IMAGE_DEFAULT_ASPECT_RATIO,
  FAST_IMAGE_SQUARE_ASPECT_RATIO,
} from './CachedImage';
export { GradientImage } from './GradientImage';
export { type ContentAsset, Image } from './Image';
export type { ImageSource } from './imageSource';
export { Thumbnail } from './Thumbnail';
