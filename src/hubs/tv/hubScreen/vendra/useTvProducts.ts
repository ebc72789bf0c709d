import { useFocusEffect } from '@react-navigation/native';
import { useRetryWhileFailed } from 'core/loading/useRetryWhileFailed';
import { selectPortfolio } from 'core/portfolio/selectors';
import { useAppSelector } from 'core/store';
import { useIsConnected } from 'platform/network/useIsConnected';
import { useCallback, useEffectEvent, useState } from 'react';
import { useFetchTvProducts } from 'shop/portfolio/useFetchTvProducts';
import { useVendraPortfolio } from 'shop/portfolio/useVendraPortfolio';

/**
 * Returns the customer's TV products. Retries a failed request when the customer opens the tab, when
 * the network returns, and from time to time while the tab is visible.
 */
export function useTvProducts(isZeltCustomer: boolean) {
  const refetch = useFetchTvProducts(isZeltCustomer);
  const products = useVendraPortfolio();
  const { error } = useAppSelector(selectPortfolio);
  const { isConnected } = useIsConnected();

  // The status in the store does not change until the response to a refetch arrives.
  const [isRefetching, setIsRefetching] = useState(false);
  async function retry() {
    setIsRefetching(true);
    await refetch();
    setIsRefetching(false);
  }

  // Queries refetch by themselves when the network returns, but requests of the store do not.
  const retryAfterError = useEffectEvent(() => error && retry());
  useFocusEffect(
    useCallback(() => {
      if (isConnected) retryAfterError();
    }, [isConnected]),
  );

  const isError = products.status === 'rejected';
  useRetryWhileFailed(!!error, refetch);
  return { ...products, isError, isRetrying: isError && isRefetching, retry };
}
