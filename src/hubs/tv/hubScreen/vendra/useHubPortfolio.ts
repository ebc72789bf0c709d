import { useFocusEffect } from '@react-navigation/native';
import { selectPortfolio } from 'core/portfolio/selectors';
import { useAppSelector } from 'core/store';
import { useIsConnected } from 'platform/network/useIsConnected';
import { useCallback, useEffectEvent, useState } from 'react';
import { useFetchTvPortfolio } from 'shop/portfolio/useFetchTvPortfolio';
import { useVendraPortfolio } from 'shop/portfolio/useVendraPortfolio';

/** The customer's products. A failed request is retried at the next visit. */
export function useHubPortfolio(isZeltCustomer: boolean) {
  const refetch = useFetchTvPortfolio(isZeltCustomer);
  const products = useVendraPortfolio();
  const { error } = useAppSelector(selectPortfolio);
  const { isConnected } = useIsConnected();

  // The store keeps the last status of the portfolio while it is fetched again.
  const [isAsking, setIsAsking] = useState(false);
  async function retry() {
    setIsAsking(true);
    await refetch();
    setIsAsking(false);
  }

  // Queries retry by themselves when the network returns, but fetches of the store do not.
  const retryAfterError = useEffectEvent(() => error && retry());
  useFocusEffect(
    useCallback(() => {
      if (isConnected) retryAfterError();
    }, [isConnected]),
  );

  const isError = products.status === 'rejected';
  return { ...products, isError, isRetrying: isError && isAsking, retry };
}
