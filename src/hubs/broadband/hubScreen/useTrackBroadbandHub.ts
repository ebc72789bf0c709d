import { elements, hubs, screens, sections } from 'helpers/analyticsKeys';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import type { BroadbandSources } from './useBroadbandSources';

/**
 * Tracks each visit, but only after the offers and the recommendation have loaded, because the
 * report lists them.
 */
export function useTrackBroadbandHub({ offers, recommendation }: BroadbandSources) {
  const isSettled = !offers.isLoading && !recommendation.shouldWaitForRecommendationTileToLoad;
  const tiles = [
    { key: sections.hero, value: { analyticsElement: elements.default } },
    { key: sections.moreForYou, value: offers.content },
    ...recommendation.recommendationTileData,
  ];
  useHubReport(hubs.broadband, screens.main, isSettled && { tiles });
}
