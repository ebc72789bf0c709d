import { useRemoteSetting } from 'config/remote';
import { CustomerPortfolioProductTypeEnum as ProductType } from 'core/gateway/schema';
import { fetchUserProducts } from 'core/portfolio/fetchUserProducts';
import { useAppDispatch } from 'core/store';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getTvPlatform } from '../catalogue/tvPlatform';
import { useCaller } from '../catalogue/useCaller';

/**
 * Fetches the customer's TV products into the store once their TV platform is known. Returns a
 * function that refetches them.
 */
export function useFetchTvProducts(isZeltCustomer: boolean | undefined) {
  const dispatch = useAppDispatch();
  const caller = useCaller();
  const withApps = useRemoteSetting('FEATURE_FLAG_SHOW_AMP_IN_PORTFOLIO');

  function fetchProducts(forceRefetch: boolean) {
    const tvType = getTvPlatform(isZeltCustomer).productType;
    const variables = { productType: withApps ? [tvType, ProductType.Amp] : tvType };
    return dispatch(fetchUserProducts({ forceRefetch, variables, ...caller }));
  }

  // On mount, reuses the products that are already in the store. Refetches them if the request
  // changes, because they are then stale.
  const requestKey = isZeltCustomer === undefined ? undefined : `${isZeltCustomer} ${withApps}`;
  const lastRequestKey = useRef(requestKey);
  const fetchOnChange = useEffectEvent(fetchProducts);
  useEffect(() => {
    if (!requestKey) return;
    fetchOnChange(requestKey !== (lastRequestKey.current ?? requestKey));
    lastRequestKey.current = requestKey;
  }, [requestKey]);

  return () => fetchProducts(true);
}
