export { actions, opens } from './actions';
export { article, campaign, contentHero, journey, tvPackage } from './articles';
export { contentHeader } from './contentHeader';
export { link } from './link';
export { asset, blurHashOf, type MediaDraft } from './media';
export { media, page, pod, product } from './page';
export type { PodDraft, SectionDraft } from './pod';
export { type Edition, publish, type Written } from './publish';
export { divider, film, heading, label, picture, points, smallPrint, videoOf } from './sections';
