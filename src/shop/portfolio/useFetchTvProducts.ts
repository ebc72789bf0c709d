import { useRemoteSetting } from 'config/remote';
import { CustomerPortfolioProductTypeEnum as ProductType } from 'core/gateway/schema';
import { useUserPortfolioProductsQuery } from 'core/operations/portfolio/userPortfolioProducts.generated';
import { useAppDispatch, useAppSelector } from 'core/store';
import { portfolioStages } from 'core/store/portfolioSlice';
import { useLayoutEffect } from 'react';
import { getTvPlatform } from '../catalogue/tvPlatform';

/**
 * Fetches the customer's TV products once their TV platform is known, and passes them to the store.
 * Returns the query.
 */
export function useFetchTvProducts(isZeltCustomer: boolean | undefined) {
  const dispatch = useAppDispatch();
  const canAddRemoveRestoreAddOns = useAppSelector(({ user }) => user.canAddRemoveRestoreAddOns);
  const withApps = useRemoteSetting('FEATURE_FLAG_SHOW_AMP_IN_PORTFOLIO');
  const tvType = getTvPlatform(isZeltCustomer).productType;
  const query = useUserPortfolioProductsQuery(
    { productType: withApps ? [tvType, ProductType.Amp] : tvType },
    { enabled: isZeltCustomer !== undefined },
  );

  const { data, isError } = query;
  // Before the screen is painted, so that stored products appear at once.
  useLayoutEffect(() => {
    const { fulfilled, rejected } = portfolioStages;
    if (data) dispatch(fulfilled({ data, canAddRemoveRestoreAddOns }));
    // After a partial response or a failed refetch, the query has both.
    if (isError) dispatch(rejected({ canAddRemoveRestoreAddOns: false }));
  }, [data, isError, canAddRemoveRestoreAddOns, dispatch]);

  return query;
}
