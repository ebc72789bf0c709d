import { useContentStackPageVariant } from 'content/queries';
import type { PageVariant } from 'core/content';
import { elements, hubs, sections } from 'helpers/analyticsKeys';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { ScreenRegistry } from 'helpers/screens';
import { format } from 'telemetry/analytics/tiles';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { nowTrendingCarouselPodKey, nowTrendingPageKey } from '../pieces/nowTrending';
import { additionalContentCardsPodKey } from './ContentCards';

const { cmsKey, analyticsKey } = ScreenRegistry.TV_PROSPECT_NATIVE_SCREEN;

const findPod = (page: PageVariant | null | undefined, name: string) =>
  page?.pods?.find(({ key }) => key.includes(name));

const toTile = (title = '') => ({ analyticsElement: formatStringForAdobeAnalytics(title) });

/**
 * Reports each visit once both content pages have loaded. Requests both pages at the same time, so
 * that they load in parallel.
 */
export function useTrackLanding() {
  const { data: landing } = useContentStackPageVariant(cmsKey);
  const { data: trending } = useContentStackPageVariant(nowTrendingPageKey);

  const shows = findPod(trending, nowTrendingCarouselPodKey)?.children;
  const packs = findPod(landing, additionalContentCardsPodKey)?.section;
  const tiles = [
    ...format.if(true, sections.hero, elements.default),
    ...format.each(
      sections.nowTrending,
      shows?.map((show) => toTile(show.sub_heading)),
    ),
    ...format.if(true, sections.orvoNetflix, elements.default),
    ...format.each(
      sections.additionalContentCards,
      packs?.map((pack) => toTile(pack.heading)),
    ),
  ];
  useHubReport(hubs.tv, analyticsKey, landing !== undefined && trending !== undefined && { tiles });
}
