import { useCorvane } from 'core/homeWifi/useCorvane';
import { useHubHighlight } from 'engagement/highlights/useHubHighlight';

/** Tells home Wi-Fi customers once that they can rename devices, as soon as their hub is ready. */
export function useRenameHighlight() {
  const { isCorvaneCustomer, isHubReady } = useCorvane();
  useHubHighlight('broadband', 'renameDevice', isCorvaneCustomer && isHubReady);
}
