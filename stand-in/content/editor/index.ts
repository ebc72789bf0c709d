export { link } from './link';
export { asset, blurHashOf, type MediaDraft } from './media';
export { media, page, pod, product } from './page';
export type { PodDraft, SectionDraft } from './pod';
export { type Edition, publish, type Written } from './publish';
