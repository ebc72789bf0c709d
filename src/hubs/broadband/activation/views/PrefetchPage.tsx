import { useContentStackPageVariant } from 'content/queries/usePageVariant';
import { prefetchPictures } from 'platform/picture';
import { useEffect } from 'react';

/** Prefetches the text and pictures of a page that might open while there is no network. */
export function PrefetchPage({ pageKey }: { pageKey: string }) {
  const { data: page } = useContentStackPageVariant(pageKey);
  useEffect(() => {
    const media = page?.pods?.flatMap((pod) => pod.media ?? []) ?? [];
    const urls = media.flatMap(({ asset }) => asset?.url ?? []);
    if (urls.length > 0) prefetchPictures(urls);
  }, [page]);
  return null;
}
