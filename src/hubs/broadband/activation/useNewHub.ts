import { areZtr40FeaturesEnabled } from 'core/homeWifi/areZtr40FeaturesEnabled';
import { useUserProductsStatusQuery } from 'core/operations/userProductsStatus.generated';
import { selectProductsCollection } from 'core/products';

/**
 * Returns the products of a customer who is about to install a hub. Uses
 * `useUserProductsStatusQuery`, because no other query includes the technology of the customer's
 * line.
 */
export function useNewHub({ enabled = true } = {}) {
  const query = useUserProductsStatusQuery({}, { enabled, select: selectProductsCollection });
  const { data, isPending, isLoading, isLoadingError, error, refetch } = query;
  return {
    products: data,
    isZtr40: areZtr40FeaturesEnabled(data) ?? false,
    /** True until the first response arrives, even if there is no network. */
    isPending: enabled && isPending,
    /** True while the first request is in flight. */
    isLoading,
    /**
     * True while products from an earlier visit are refetched. They can be a month old, and the customer
     * may have ordered another hub since.
     */
    isUpdating: query.isFetching && !query.isFetchedAfterMount,
    isError: isLoadingError,
    error,
    refetch,
  };
}
