import { useCorvane } from 'core/homeWifi/useCorvane';
import { useNewHub } from '../useNewHub';
import { PageAhead } from '../views/PageAhead';
import { getWaitingPages } from '../waiting/waitingPages';

/**
 * Whoever follows numbered steps is about to unplug their network. This fetches those steps and
 * the wait that follows them.
 */
export function PagesAhead({ stepsPage }: { stepsPage: string }) {
  const { hasWifiPack } = useCorvane();
  const { isZtr40 } = useNewHub();
  const keys = [stepsPage, ...Object.values(getWaitingPages(hasWifiPack, isZtr40))];
  return keys.map((key) => <PageAhead key={key} pageKey={key} />);
}
