import type { ContentPod } from 'core/content';
import { isDefined } from 'helpers/values';
import { getHeroSlideFromCmsPod, type HeroSlideRecord, type SlideAnalytics } from './slideRecord';

/**
 * Returns the slides with these keys, in the same order. Incomplete slides are left out and not
 * counted.
 */
export function selectSlides(
  pods: readonly ContentPod[],
  keys: readonly string[],
  analytics: SlideAnalytics,
): HeroSlideRecord[] {
  const toSlide = (pod: ContentPod, slideIndex: number, { length }: readonly unknown[]) =>
    getHeroSlideFromCmsPod({ ...analytics, pod, slideIndex, slideCount: length });

  return [...new Set(keys)]
    .map((key) => pods.find((pod) => pod.key === key))
    .filter(isDefined)
    .filter(toSlide)
    .map((pod, index, kept) => ({ ...toSlide(pod, index, kept), analyticsPosition: index + 1 }));
}
