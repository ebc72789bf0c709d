import { useQueryClient } from '@tanstack/react-query';
import { KovaRemoteConfig } from 'config/remote';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useOAuth2 } from 'core/session/useOAuth2';
import type { RootState } from 'core/store';
import { useAppDispatch } from 'core/store';
import { useStore } from 'react-redux';
import { fetchUserProducts } from './fetchUserProducts';
import { refreshRecommendations } from './refreshRecommendations';

/** By the names with which their keys begin: web pages have no need of their code. */
const queries = ['UserProfile', 'UserProducts', 'UserBroadbandAndTalkProducts', 'Mobile'];

/** Returns what refetches everything that depends on which products the customer holds. */
export function useRefetchProducts() {
  const queryClient = useQueryClient();
  const { getState } = useStore<RootState>();
  const dispatch = useAppDispatch();
  const { refresh } = useOAuth2();
  const { emitEvent } = useDataLayer();

  return () => {
    for (const name of queries) queryClient.invalidateQueries({ queryKey: [name] });
    refreshRecommendations(queryClient);
    // The store fetches its products by itself when the TV tab first needs them.
    if (!getState().portfolio.portfolio.data) return;
    const isAmpInPortfolioEnabled = KovaRemoteConfig.FEATURE_FLAG_SHOW_AMP_IN_PORTFOLIO;
    dispatch(
      fetchUserProducts({ forceRefetch: true, isAmpInPortfolioEnabled, refresh, emitEvent }),
    );
  };
}
