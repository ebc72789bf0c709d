import { useUserProductsStatusQuery } from 'core/operations/userProductsStatus.generated';
import { selectProductsCollection } from 'core/products';
import { useAppSelector } from 'core/store';
import { getLandingPageForProduct } from './getLandingPageForProduct';

/** What the customer has to install, and where their guide starts. */
export function useInstallation({ enabled = true } = {}) {
  const locale = useAppSelector(({ user }) => user.locale);
  // Only this query tells the technology of the line.
  const { data: products, isPending } = useUserProductsStatusQuery(
    {},
    { enabled, select: selectProductsCollection },
  );
  return {
    products,
    isLoading: enabled && isPending,
    firstStep: getLandingPageForProduct({ products, locale }),
  };
}
