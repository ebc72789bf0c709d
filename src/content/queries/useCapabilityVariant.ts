import {
  type ContentQueryOptions,
  type ContentResponse,
  ContentStacks,
  parseContent,
  type StackPath,
  useContentQuery,
} from 'core/content';

type Request<Selected> = {
  id: string;
  options?: ContentQueryOptions<ContentResponse, Selected>;
  stack?: StackPath;
};

/**
 * Loads a named list of content entries. The entries are in the response's `included` field, each
 * with a key.
 */
export const useCapabilityVariant = <Selected = ContentResponse>({
  id,
  options,
  stack = ContentStacks.CCV2,
}: Request<Selected>) =>
  useContentQuery<ContentResponse, Selected>(
    {
      queryKey: ['capability-variant', id],
      stack,
      path: '/capability_variant',
      query: { key: id },
      include: ['details'],
      transform: parseContent,
      traceName: `${stack}/capability_variant`,
    },
    options,
  );
