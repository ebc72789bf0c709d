import type { HeroSlideRecord } from 'content/heroSlides/slideRecord';
import { useContentStackPageVariant } from 'content/queries';
import { useCallback, useState } from 'react';

export const HOMESCREEN_CMS_PAGE_VARIANT = 'zuviz3.homepage.hero';

/** The first slides that the carousel has handed over, for Home's report. */
export function useHomeHeroSlides(enabled: boolean) {
  // Asked for before the carousel is drawn, which would push down all that stands beneath it.
  const page = useContentStackPageVariant(HOMESCREEN_CMS_PAGE_VARIANT, { enabled });
  const [data, setData] = useState<HeroSlideRecord[]>();
  const onSlideListDefined = useCallback(
    (slides: HeroSlideRecord[]) => setData((first) => first ?? slides),
    [],
  );
  const refetch = () => enabled && page.refetch();
  return { data, isLoading: !data, isPageLoading: page.isLoading, onSlideListDefined, refetch };
}
