import { KovaRemoteConfig } from 'config/remote';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useOAuth2 } from 'core/session/useOAuth2';
import { type RootState, useAppDispatch } from 'core/store';
import { selectCheckUpdateRequired } from 'core/store/experimentationSlice';
import { appState } from 'platform/appState';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { allExperiments, fetchExperiments } from './fetchExperiments';

/** Refetches outdated experiment decisions when the customer returns to the app. */
export function useRefetchExperiments() {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const { refresh } = useOAuth2();
  const { emitEvent } = useDataLayer();

  const refetchIfStale = useEffectEvent(() => {
    const isEnabled =
      KovaRemoteConfig.ENABLE_REFETCH_EXPERIMENTS &&
      KovaRemoteConfig.FEATURE_FLAG_ENABLE_EXPERIMENTS;
    if (!isEnabled || !selectCheckUpdateRequired(store.getState())) return;
    const input = { ...allExperiments, trackDecisions: false };
    dispatch(fetchExperiments({ input, refresh, emitEvent }));
  });

  useEffect(() => appState.subscribe((isActive) => isActive && refetchIfStale()), []);
}
