import { useQueryClient } from '@tanstack/react-query';
import { KovaRemoteConfig } from 'config/remote';
import { fetchUserProducts } from 'core/portfolio/fetchUserProducts';
import { refreshRecommendations } from 'core/portfolio/refreshRecommendations';
import { useAppDispatch, useAppSelector } from 'core/store';
import { useCaller } from '../catalogue/useCaller';

/**
 * Returns a function that refetches recommendations and products. Call it when the customer returns
 * from a recommendation's web page, because that page does not report purchases.
 */
export function useRefreshAfterVisit() {
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();
  const caller = useCaller();
  const hasFetchedProducts = useAppSelector(({ portfolio }) => !!portfolio.portfolio.data);

  return () => {
    refreshRecommendations(queryClient);
    if (!hasFetchedProducts) return;
    const isAmpInPortfolioEnabled = KovaRemoteConfig.FEATURE_FLAG_SHOW_AMP_IN_PORTFOLIO;
    dispatch(fetchUserProducts({ forceRefetch: true, isAmpInPortfolioEnabled, ...caller }));
  };
}
