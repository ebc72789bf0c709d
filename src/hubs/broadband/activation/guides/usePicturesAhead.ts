import type { PageVariant } from 'core/content';
import { Image } from 'expo-image';
import { useEffect } from 'react';

/** Fetches all pictures of a page: whoever follows its steps is about to unplug their network. */
export function usePicturesAhead(page?: PageVariant) {
  useEffect(() => {
    const media = page?.pods?.flatMap((pod) => pod.media ?? []) ?? [];
    const urls = media.flatMap(({ asset }) => asset?.url ?? []);
    if (urls.length > 0) Image.prefetch(urls);
  }, [page]);
}
