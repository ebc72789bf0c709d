export { CmsPageVariant, type PageState } from './CmsPageVariant';
export { CmsPageVariantContext } from './CmsPageVariantContext';
export { selectPodByKey } from './findContent';
export { PageVariantLite, PageVariantLiteContext } from './PageVariantLite';
