import { KovaRemoteConfig } from 'config/remote';
import {
  type ContentQueryOptions,
  ContentStacks,
  type QueryParams,
  type StackPath,
  toQueryString,
  useContentQuery,
} from 'core/content';
import { type ProductVariant, transformProductVariant } from './transformProductVariant';

const productIncludes = [
  'pod',
  'pod.media',
  'product_price',
  'pod.terms',
  'pod.product_price',
  'pod.product.states.product_price',
  'pod.section.media',
];

/**
 * Serialises the parameters of a request. A remote setting turns the filter into a single JSON
 * string, which is shorter for long lists of products.
 */
export const paramsSerializer = (params: QueryParams) =>
  toQueryString(
    KovaRemoteConfig.FEATURE_FLAG_CMS_PRODUCT_QUERY_SERIALIZATION
      ? { ...params, query: JSON.stringify(params.query) }
      : params,
  );

type Request<Data, Selected> = {
  scids?: readonly string[];
  includedContent: readonly string[];
  config: { transformResponse: (body: string) => Data };
  options?: ContentQueryOptions<Data, Selected>;
  stack?: StackPath;
};

export const useProductVariant = <Data, Selected = Data>({
  scids = [],
  includedContent,
  config,
  options,
  stack = ContentStacks.ZELT,
}: Request<Data, Selected>) =>
  useContentQuery(
    {
      queryKey: ['product-variant', scids, includedContent],
      stack,
      path: '/product_variant',
      query: { key: { $in: scids } },
      include: includedContent,
      paramsSerializer,
      transform: config.transformResponse,
      traceName: `${stack}/product_variant`,
    },
    options,
  );

/**
 * Loads the content for products. An empty list of codes would load all products, so disable the
 * query until there is a code.
 */
export const useContentStackProductVariant = <Selected = ProductVariant[] | null>(
  scids: readonly string[],
  options?: ContentQueryOptions<ProductVariant[] | null, Selected>,
  stack?: StackPath,
) =>
  useProductVariant({
    scids,
    includedContent: productIncludes,
    config: { transformResponse: transformProductVariant },
    options,
    stack,
  });
