import { LONGEST_WAIT } from 'core/useFirstLoad';
import { usePatience } from 'core/usePatience';
import { hubs, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useCallback, useState } from 'react';
import { format } from 'telemetry/analytics/tiles';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { resolveTiles, type SectionTrackingData } from '../../ground/sectionTiles';
import type { VendraSources } from './useVendraSources';

/** One report for each visit, with the tiles of all sections. Gives what the hero tells its own to. */
export function useTrackVendraHub({ portfolio, taskList, recommendation, ...hub }: VendraSources) {
  const [hero, setHero] = useState<SectionTrackingData>();

  // A silent service costs the report its own tiles, not the visit.
  const isPatient = usePatience(LONGEST_WAIT, !!hero);
  const isMoreToCome =
    hub.isPortfolioLoading || recommendation.shouldWaitForRecommendationTileToLoad;
  const isSettled = portfolio.length > 0 && !(isMoreToCome && isPatient);
  const tiles = hero && [
    ...resolveTiles(hero, hero.sectionName === sections.tvScreenHeroCarousel),
    ...taskList.tiles,
    ...format.each(sections.yourProducts, portfolio),
    ...recommendation.recommendationTileData,
  ];
  const { analyticsKey } = ScreenRegistry.NATIVE_VENDRA;
  useHubReport(hubs.tv, analyticsKey, isSettled && tiles && { tiles }, taskList.isVisible);

  // Only another form of hero is news.
  return useCallback(
    (shown: SectionTrackingData) =>
      setHero((known) => (known?.sectionName === shown.sectionName ? known : shown)),
    [],
  );
}
