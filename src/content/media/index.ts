// Videos come from './PodVideo', so that a screen with pictures alone does not load the player.
export { CmsImage, type CmsImageProps } from './CmsImage';
export { CtaImage, PodImage, SectionImage } from './podImages';
