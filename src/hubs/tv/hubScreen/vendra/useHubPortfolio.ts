import { selectPortfolio } from 'core/portfolio/selectors';
import { useAppSelector } from 'core/store';
import { useState } from 'react';
import { useFetchTvPortfolio } from 'shop/portfolio/useFetchTvPortfolio';
import { useVendraPortfolio } from 'shop/portfolio/useVendraPortfolio';
import { useEachVisit } from '../../ground/useEachVisit';

/** The customer's products. What has failed is made up for at the next visit. */
export function useHubPortfolio(isZeltCustomer: boolean) {
  const refetch = useFetchTvPortfolio(isZeltCustomer);
  const products = useVendraPortfolio();
  const { error } = useAppSelector(selectPortfolio);

  // The store does not tell that it is asking again.
  const [isAsking, setIsAsking] = useState(false);
  async function retry() {
    setIsAsking(true);
    await refetch();
    setIsAsking(false);
  }

  useEachVisit(() => {
    if (error) retry();
    if (products.areNamesMissing) products.refetchNames();
  });

  const isError = products.status === 'rejected';
  return { ...products, isError, isRetrying: isError && isAsking, retry };
}
