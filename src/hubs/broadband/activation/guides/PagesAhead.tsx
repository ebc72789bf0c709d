import { useContentStackPageVariant } from 'content/queries/usePageVariant';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { useNewHub } from '../useNewHub';
import { getWaitingPages } from '../waiting/waitingPages';

/**
 * Whoever follows numbered steps is about to unplug their network. This fetches the words and
 * pictures of those steps and of the wait that follows them, and draws nothing.
 */
export function PagesAhead({ stepsPage }: { stepsPage: string }) {
  const { hasWifiPack } = useCorvane();
  const { isZtr40 } = useNewHub();
  const keys = [stepsPage, ...Object.values(getWaitingPages(hasWifiPack, isZtr40))];
  return keys.map((key) => <PageAhead key={key} pageKey={key} />);
}

function PageAhead({ pageKey }: { pageKey: string }) {
  const { data: page } = useContentStackPageVariant(pageKey);
  useEffect(() => {
    const media = page?.pods?.flatMap((pod) => pod.media ?? []) ?? [];
    const urls = media.flatMap(({ asset }) => asset?.url ?? []);
    if (urls.length > 0) Image.prefetch(urls);
  }, [page]);
  return null;
}
