import { useRemoteSetting } from 'config/remote';
import { CustomerPortfolioProductTypeEnum as ProductType } from 'core/gateway/schema';
import { fetchUserProducts } from 'core/portfolio/fetchUserProducts';
import { useAppDispatch } from 'core/store';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getTvPlatform } from '../catalogue/tvPlatform';
import { useCaller } from '../catalogue/useCaller';

/**
 * Sees to it that the store holds the customer's TV products, as soon as it is known how they
 * watch. Gives what fetches them anew.
 */
export function useFetchTvPortfolio(isZeltCustomer: boolean | undefined) {
  const dispatch = useAppDispatch();
  const caller = useCaller();
  const withApps = useRemoteSetting('FEATURE_FLAG_SHOW_AMP_IN_PORTFOLIO');

  function fetchProducts(forceRefetch: boolean) {
    const own = getTvPlatform(isZeltCustomer).productType;
    const variables = { productType: withApps ? [own, ProductType.Amp] : own };
    return dispatch(fetchUserProducts({ forceRefetch, variables, ...caller }));
  }

  // What the store holds answers the first question only.
  const question = isZeltCustomer === undefined ? undefined : `${isZeltCustomer} ${withApps}`;
  const lastQuestion = useRef(question);
  const ask = useEffectEvent(fetchProducts);
  useEffect(() => {
    if (!question) return;
    ask(question !== (lastQuestion.current ?? question));
    lastQuestion.current = question;
  }, [question]);

  return () => fetchProducts(true);
}
