import { useContentStackProductVariant } from 'content/queries/useProductVariant';
import { ContentStacks } from 'core/content';
import { useUserBroadbandAndTalkProductsQuery } from 'core/operations/userBroadbandAndTalkProducts.generated';
import { selectProductsCollection } from 'core/products';
import { getVariantKeys } from './productVariants';

/** Fetches the customer's products, and then the CMS descriptions of those products. */
export function usePackageQueries() {
  const products = useUserBroadbandAndTalkProductsQuery({}, { select: selectProductsCollection });
  const { broadbandKey, talkKey } = getVariantKeys(products.data);
  const content = useContentStackProductVariant(
    [broadbandKey, talkKey].filter(Boolean),
    { enabled: !!products.data },
    ContentStacks.CCV2,
  );
  return { products, content, broadbandKey, talkKey };
}
