export type * from './model';
export { ContentStacks, getStackPath, type StackPath } from './stacks';
export { type QueryParams, toQueryString } from './toQueryString';
export {
  type ContentResource,
  type ContentResponse,
  parseContent,
  transformContent,
  transformContentWithoutIncludes,
} from './transformContent';
export { type ContentQueryOptions, useContentQuery } from './useContentQuery';
export { useKOVAV2Content, useTraceKOVAV2Content } from './useKOVAV2Content';
