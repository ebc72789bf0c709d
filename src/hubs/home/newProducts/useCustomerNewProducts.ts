import type { FeaturedProductCategory } from 'core/gateway/schema';
import {
  type UserProductsQuery,
  useUserProductsQuery,
} from 'core/operations/userProducts.generated';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { isDefined } from 'helpers/values';

export type EarlyLifeProduct = {
  featuredCategory: FeaturedProductCategory;
  isEarlyLife: boolean;
  analyticsElement: string;
};

/**
 * Returns one entry for each category. The first product of a category decides whether it is new.
 */
export function getCustomerEarlyLifeProducts({ me }: UserProductsQuery): EarlyLifeProduct[] {
  const products = me?.portfolio?.earlyLifeCategories?.filter(isDefined) ?? [];
  const categories = products.map(({ featuredCategory }) => featuredCategory);

  return products.flatMap(({ featuredCategory, isEarlyLife }, index) => {
    const isFirst = categories.indexOf(featuredCategory) === index;
    if (!isFirst || !featuredCategory || !isDefined(isEarlyLife)) return [];
    const analyticsElement = formatStringForAdobeAnalytics(featuredCategory);
    return { featuredCategory, isEarlyLife, analyticsElement };
  });
}

/** Returns the categories in which the customer has bought something recently. */
export function useCustomerNewProducts() {
  const query = useUserProductsQuery({}, { select: getCustomerEarlyLifeProducts });
  const { data, isLoading, refetch } = query;
  return { data, isLoading, refetch };
}
