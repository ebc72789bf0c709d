export type { ContentState } from './contentStates';
export type { ProductVariant } from './transformProductVariant';
export { useFormField } from './useFormField';
export { useMediaVariant } from './useMediaVariant';
export { useContentStackPageVariant } from './usePageVariant';
export { type PodRecord, useContentStackPod } from './usePod';
export { useContentStackProductVariant } from './useProductVariant';
