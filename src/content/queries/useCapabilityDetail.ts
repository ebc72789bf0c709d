import {
  type ContentCta,
  type ContentMedia,
  type ContentQueryOptions,
  ContentStacks,
  parseContent,
  type StackPath,
  useContentQuery,
} from 'core/content';
import { paramsSerializer } from './useProductVariant';

export type CapabilityDetail = {
  common?: {
    heading?: string;
    body_text?: string;
    ctas?: Pick<ContentCta, 'text' | 'url'>[];
    media?: ContentMedia[];
  };
};

/**
 * Loads one entry of a capability by its key. The result is null if the entry has not been
 * published.
 */
export const useCapabilityDetail = (
  key: string,
  options?: ContentQueryOptions<CapabilityDetail | null>,
  stack: StackPath = ContentStacks.CCV2,
) =>
  useContentQuery(
    {
      queryKey: ['capability-detail', key],
      stack,
      path: '/capability_detail',
      query: { key },
      include: ['common.media'],
      paramsSerializer,
      transform: (body) => parseContent<CapabilityDetail>(body).data?.[0]?.attributes ?? null,
      traceName: `${stack}/capability_detail`,
    },
    options,
  );
