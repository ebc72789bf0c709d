import { useContentStackPageVariant } from 'content/queries/usePageVariant';
import { Image } from 'expo-image';
import { useEffect } from 'react';

/** Prefetches the texts and pictures of a page that may open without a network. Renders nothing. */
export function PrefetchPage({ pageKey }: { pageKey: string }) {
  const { data: page } = useContentStackPageVariant(pageKey);
  useEffect(() => {
    const media = page?.pods?.flatMap((pod) => pod.media ?? []) ?? [];
    const urls = media.flatMap(({ asset }) => asset?.url ?? []);
    if (urls.length > 0) Image.prefetch(urls);
  }, [page]);
  return null;
}
