import { useQueryClient } from '@tanstack/react-query';
import { KovaRemoteConfig } from 'config/remote';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useOAuth2 } from 'core/session/useOAuth2';
import type { RootState } from 'core/store';
import { useAppDispatch } from 'core/store';
import { useStore } from 'react-redux';
import { fetchUserProducts } from './fetchUserProducts';
import { refreshRecommendations } from './refreshRecommendations';

/**
 * The first key part of each query to refetch. These are strings because importing the queries
 * would load their code with every web page.
 */
const queries = ['UserProfile', 'UserProducts', 'UserBroadbandAndTalkProducts', 'Mobile'];

/** Returns a function that refetches everything that depends on the customer's products. */
export function useRefetchProducts() {
  const queryClient = useQueryClient();
  const { getState } = useStore<RootState>();
  const dispatch = useAppDispatch();
  const { refresh } = useOAuth2();
  const { emitEvent } = useDataLayer();

  return () => {
    for (const name of queries) queryClient.invalidateQueries({ queryKey: [name] });
    refreshRecommendations(queryClient);
    // If the store has no TV products yet, the TV tab fetches them when it is first opened.
    if (!getState().portfolio.portfolio.data) return;
    const isAmpInPortfolioEnabled = KovaRemoteConfig.FEATURE_FLAG_SHOW_AMP_IN_PORTFOLIO;
    dispatch(
      fetchUserProducts({ forceRefetch: true, isAmpInPortfolioEnabled, refresh, emitEvent }),
    );
  };
}
