import {
  type ContentQueryOptions,
  ContentStacks,
  getStackPath,
  type PageVariant,
  type StackPath,
  transformContent,
  useContentQuery,
} from 'core/content';
import { podIncludes } from './usePod';

export const includedContent = ['page', 'pods', ...podIncludes.map((path) => `pods.${path}`)];

type Entry = Omit<PageVariant, 'reference'> & { key: string };

const formatPageVariantContent = ({ key, title, pods, page }: Entry): PageVariant => ({
  reference: key,
  title,
  // A pod that has not been published is an empty record.
  pods: pods?.filter((pod) => pod.key),
  page,
});

export const transformPageVariant = (body: string) =>
  transformContent<Entry>(body)?.map(formatPageVariantContent)[0] ?? null;

type Request<Data, Selected> = {
  id: string;
  includedContent: readonly string[];
  config: { transformResponse: (body: string) => Data };
  options?: ContentQueryOptions<Data, Selected>;
  stack?: StackPath;
};

export const usePageVariant = <Data, Selected = Data>({
  id,
  includedContent,
  config,
  options,
  stack = ContentStacks.CCV2,
}: Request<Data, Selected>) =>
  useContentQuery(
    {
      queryKey: ['page', id, includedContent],
      stack,
      path: '/page_variant',
      query: { key: id },
      include: includedContent,
      transform: config.transformResponse,
      traceName: `${stack}/page_variant - ${id}`,
    },
    options,
  );

/**
 * Loads a page with all its pods, in the customer's language. The result is null if the page has
 * not been published.
 */
export const useContentStackPageVariant = <Selected = PageVariant | null>(
  id: string,
  options?: ContentQueryOptions<PageVariant | null, Selected>,
  stack?: string,
) =>
  usePageVariant({
    id,
    includedContent,
    config: { transformResponse: transformPageVariant },
    options,
    stack: getStackPath(stack),
  });
