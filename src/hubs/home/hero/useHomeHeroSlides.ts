import type { HeroSlideRecord } from 'content/heroSlides/slideRecord';
import { useCallback, useState } from 'react';

/** The first slides that the carousel has handed over, for Home's report. */
export function useHomeHeroSlides() {
  const [data, setData] = useState<HeroSlideRecord[]>();
  const onSlideListDefined = useCallback(
    (slides: HeroSlideRecord[]) => setData((first) => first ?? slides),
    [],
  );
  return { data, isLoading: !data, onSlideListDefined };
}
