import { useCorvane } from 'core/homeWifi/useCorvane';
import { useNewHub } from '../useNewHub';
import { PrefetchPage } from '../views/PrefetchPage';
import { getWaitingPages } from '../waiting/waitingPages';

/**
 * Prefetches the content of the numbered steps and of the activation after them, because the
 * customer is about to unplug the old hub and might lose the network.
 */
export function PrefetchGuidePages({ stepsPage }: { stepsPage: string }) {
  const { hasWifiPack } = useCorvane();
  const { isZtr40 } = useNewHub();
  const keys = [stepsPage, ...Object.values(getWaitingPages(hasWifiPack, isZtr40))];
  return keys.map((key) => <PrefetchPage key={key} pageKey={key} />);
}
