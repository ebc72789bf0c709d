export { CmsPageVariant, type PageState, type PageStatus } from './CmsPageVariant';
export { CmsPageVariantContext, type FieldData } from './CmsPageVariantContext';
export { selectPodByKey } from './findContent';
export { PageVariantLite, PageVariantLiteContext } from './PageVariantLite';
