import { useContentStackPageVariant } from 'content/queries/usePageVariant';
import { Image } from 'expo-image';
import { useEffect } from 'react';

/** Fetches the words and pictures of a page before its network may be gone, and draws nothing. */
export function PrefetchPage({ pageKey }: { pageKey: string }) {
  const { data: page } = useContentStackPageVariant(pageKey);
  useEffect(() => {
    const media = page?.pods?.flatMap((pod) => pod.media ?? []) ?? [];
    const urls = media.flatMap(({ asset }) => asset?.url ?? []);
    if (urls.length > 0) Image.prefetch(urls);
  }, [page]);
  return null;
}
