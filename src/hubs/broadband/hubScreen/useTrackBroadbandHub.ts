import { useFocusEffect } from '@react-navigation/native';
import { elements, hubs, screens, sections } from 'helpers/analyticsKeys';
import { useCallback, useEffectEvent } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import type { BroadbandSources } from './useBroadbandSources';

/** Reports each visit, as soon as it is known what the customer is offered. */
export function useTrackBroadbandHub({ offers, recommendation }: BroadbandSources) {
  const { trackHub } = useAnalytics();
  const isSettled = !offers.isLoading && !recommendation.shouldWaitForRecommendationTileToLoad;

  const report = useEffectEvent(() =>
    trackHub(hubs.broadband, screens.main, {
      tiles: [
        { key: sections.hero, value: { analyticsElement: elements.default } },
        { key: sections.moreForYou, value: offers.content },
        ...recommendation.recommendationTileData,
      ],
    }),
  );

  useFocusEffect(
    useCallback(() => {
      if (isSettled) report();
    }, [isSettled]),
  );
}
