import { useHasElapsed } from 'core/loading/useHasElapsed';
import { hubs, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { LOADING_TIMEOUT } from 'helpers/timeLimits';
import { useCallback, useState } from 'react';
import { format } from 'telemetry/analytics/tiles';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { resolveTiles, type SectionTrackingData } from '../../shared/sectionTiles';
import type { VendraSources } from './useVendraSources';

/**
 * Reports each visit once, with the tiles of all sections. Returns the callback through which the
 * hero reports its tiles.
 */
export function useTrackVendraHub({ portfolio, taskList, recommendation, ...hub }: VendraSources) {
  const [hero, setHero] = useState<SectionTrackingData>();

  // After this long, the visit is reported without the tiles that are still loading.
  const hasTimedOut = useHasElapsed(LOADING_TIMEOUT, !!hero);
  const isMoreToCome =
    hub.areProductsLoading || recommendation.shouldWaitForRecommendationTileToLoad;
  const isSettled = portfolio.length > 0 && !(isMoreToCome && !hasTimedOut);
  const tiles = hero && [
    ...resolveTiles(hero, hero.sectionName === sections.tvScreenHeroCarousel),
    ...taskList.tiles,
    ...format.each(sections.yourProducts, portfolio),
    ...recommendation.recommendationTileData,
  ];
  const { analyticsKey } = ScreenRegistry.NATIVE_VENDRA;
  useHubReport(hubs.tv, analyticsKey, isSettled && tiles && { tiles }, taskList.isVisible);

  // Ignores further reports of the same hero section.
  return useCallback(
    (shown: SectionTrackingData) =>
      setHero((known) => (known?.sectionName === shown.sectionName ? known : shown)),
    [],
  );
}
