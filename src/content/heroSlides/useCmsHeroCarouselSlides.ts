import { useContentStackPageVariant } from 'content/queries/usePageVariant';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { selectSlides } from './selectSlides';
import type { SlideAnalytics } from './slideRecord';

type Options = SlideAnalytics & {
  /** The key of the page that contains a pod for each available slide. */
  cmsPageKey: string;
  /** The keys of the slides to show if personalisation has not chosen any. */
  defaultSlidePodKeyList: readonly string[];
  /** The personalisation locations that can contain the key of a slide. */
  heroSlideAdobeTargetMboxes: readonly string[];
  adobeTargetConsent?: boolean;
  enabled?: boolean;
};

/**
 * Returns the slides that personalisation chose for the customer. `slides` is undefined until
 * everything has loaded.
 */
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
