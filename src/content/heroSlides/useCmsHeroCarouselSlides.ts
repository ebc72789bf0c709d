import { useContentStackPageVariant } from 'content/queries/usePageVariant';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { selectSlides } from './selectSlides';
import type { SlideAnalytics } from './slideRecord';

type Options = SlideAnalytics & {
  /** The page that holds a pod for every slide there is. */
  cmsPageKey: string;
  /** Shown only when personalisation has chosen nothing at all. */
  defaultSlidePodKeyList: readonly string[];
  /** The locations, each of which may name a pod. */
  heroSlideAdobeTargetMboxes: readonly string[];
  adobeTargetConsent?: boolean;
  enabled?: boolean;
};

/** The slides that were chosen for the customer; absent while there is nothing to show yet. */
export function useCmsHeroCarouselSlides({
  cmsPageKey,
  defaultSlidePodKeyList,
  heroSlideAdobeTargetMboxes: locations,
  adobeTargetConsent = true,
  enabled = true,
  ...analytics
}: Options) {
  const { data, isPending, isError, error } = useContentStackPageVariant(cmsPageKey, { enabled });
  const target = useTarget();
  if (!enabled) return { slides: undefined, isLoading: false, isError: false, error: null };

  const entries = adobeTargetConsent ? target.getTargetData(locations) : [];
  const chosen = entries.flatMap(({ content }) => content || []);
  const keys = chosen.length > 0 ? chosen : defaultSlidePodKeyList;
  const isLoading = isPending || (adobeTargetConsent && target.isLoading);

  const slides = data && !isLoading ? selectSlides(data.pods ?? [], keys, analytics) : undefined;
  return { slides, isLoading, isError, error };
}
