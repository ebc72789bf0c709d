import { elements, hubs, screens, sections } from 'helpers/analyticsKeys';
import { useState } from 'react';
import { format, type TileList } from 'telemetry/analytics/tiles';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { formatStoriesForAdobeAnalytics } from '../stories/formatStoriesForAdobeAnalytics';
import { getHomeTileGridPodKeys } from '../tileGrid/gridTiles';
import type { HomeSources } from './useHomeSources';

const isHubLoading = (home: HomeSources) =>
  home.recommendation.shouldWaitForRecommendationTileToLoad ||
  [
    home.customerActions,
    home.homePageContent,
    home.showHeroCarouselViaAdobeTarget ? home.homePageCarouselContent : home.homePageHero,
    home.marketingOffers,
    home.customerProducts,
    home.orderTracking,
    home.welcomeGift,
    home.stories,
  ].some(({ isLoading }) => isLoading);

/** Returns the recommendation, or the offers if there is none. */
const listSuggestions = ({
  recommendation,
  marketingOffers,
  customerOffersContent,
}: HomeSources) =>
  recommendation.recommendationTileData.length > 0
    ? recommendation.recommendationTileData
    : [
        ...format.each(sections.customerOffersDeals, marketingOffers.data),
        ...format.each(sections.customerOffersNew, customerOffersContent.data),
      ];

/** Lists the tiles for the hub report, in the order of the screen. */
const listTiles = (home: HomeSources): TileList => [
  ...formatStoriesForAdobeAnalytics(home.stories.data),
  ...(home.showHeroCarouselViaAdobeTarget
    ? format.each(sections.heroCarousel, home.homePageCarouselContent.data)
    : format.if(true, sections.hero, home.homePageHero.kovaV2HeroKey)),
  ...format.each(sections.yourUpdates, home.customerActions.data.customerGuidance),
  ...format.if(home.vipStatus.isVip, sections.vipTile, elements.vipTile),
  ...format.each(sections.customerActions, home.customerActions.data.customerActions),
  ...format.if(home.welcomeGift.data, sections.welcomeGift, elements.welcomeGift),
  ...format.if(
    home.orderTracking.enableOrderTrackingTile,
    sections.orderTracking,
    elements.viewYourOrders,
  ),
  ...format.each(sections.homeTileGrid, [
    ...getHomeTileGridPodKeys(home),
    { analyticsElement: elements.getHelp },
  ]),
  ...listSuggestions(home),
  ...format.each(sections.yourVipRewards, home.vipRewards.data),
];

/**
 * Reports each visit, but only after Home has loaded. Later visits report the same tiles until Home
 * loads again.
 */
export function useTrackHomeHub(home: HomeSources) {
  const [tiles, setTiles] = useState<TileList>();

  const isLoading = isHubLoading(home);
  if (isLoading && tiles) setTiles(undefined);
  if (!isLoading && !tiles) setTiles(listTiles(home));

  useHubReport(hubs.home, screens.main, tiles && { tiles });
}
