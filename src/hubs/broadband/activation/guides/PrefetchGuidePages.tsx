import { useCorvane } from 'core/homeWifi/useCorvane';
import { useNewHub } from '../useNewHub';
import { PrefetchPage } from '../views/PrefetchPage';
import { getWaitingPages } from '../waiting/waitingPages';

/**
 * Whoever follows numbered steps is about to unplug their network. This fetches those steps and
 * the wait that follows them.
 */
export function PrefetchGuidePages({ stepsPage }: { stepsPage: string }) {
  const { hasWifiPack } = useCorvane();
  const { isZtr40 } = useNewHub();
  const keys = [stepsPage, ...Object.values(getWaitingPages(hasWifiPack, isZtr40))];
  return keys.map((key) => <PrefetchPage key={key} pageKey={key} />);
}
