export { type ContentState, ContentStates } from './contentStates';
export type { ProductVariant } from './transformProductVariant';
export { useFormField } from './useFormField';
export { useMediaVariant } from './useMediaVariant';
export { useContentStackPageVariant, usePageVariant } from './usePageVariant';
export { type PodRecord, useContentStackPod, usePod } from './usePod';
export {
  paramsSerializer,
  useContentStackProductVariant,
  useProductVariant,
} from './useProductVariant';
