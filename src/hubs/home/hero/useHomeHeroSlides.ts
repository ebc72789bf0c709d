import type { HeroSlideRecord } from 'content/heroSlides/slideRecord';
import { useContentStackPageVariant } from 'content/queries';
import { useCallback, useState } from 'react';

export const HOMESCREEN_CMS_PAGE_VARIANT = 'zuviz3.homepage.hero';

/** Returns the first slides that the carousel reported, for Home's hub report. */
export function useHomeHeroSlides(enabled: boolean) {
  // Requested before the carousel renders. Slides that appeared late would push down everything
  // below them.
  const page = useContentStackPageVariant(HOMESCREEN_CMS_PAGE_VARIANT, { enabled });
  const [data, setData] = useState<HeroSlideRecord[]>();
  const onSlideListDefined = useCallback(
    (slides: HeroSlideRecord[]) => setData((first) => first ?? slides),
    [],
  );
  const refetch = () => enabled && page.refetch();
  return { data, isLoading: !data, isPageLoading: page.isLoading, onSlideListDefined, refetch };
}
