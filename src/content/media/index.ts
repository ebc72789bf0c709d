// Import videos from './PodVideo'. They are not exported here, so that screens that only show
// images do not load the video player.
export { CmsImage } from './CmsImage';
export { CtaImage, PodImage, SectionImage } from './podImages';
