import { areZtr40FeaturesEnabled } from 'core/homeWifi/areZtr40FeaturesEnabled';
import { useUserProductsStatusQuery } from 'core/operations/userProductsStatus.generated';
import { selectProductsCollection } from 'core/products';

/** What the customer has to install. Only this query tells the technology of the line. */
export function useNewHub({ enabled = true } = {}) {
  const { data, isPending, isLoading, isLoadingError, refetch } = useUserProductsStatusQuery(
    {},
    { enabled, select: selectProductsCollection },
  );
  return {
    products: data,
    isZtr40: areZtr40FeaturesEnabled(data) ?? false,
    /** There is no answer yet, perhaps for want of a network. */
    isPending: enabled && isPending,
    /** The first answer is on its way. */
    isLoading,
    isError: isLoadingError,
    refetch,
  };
}
