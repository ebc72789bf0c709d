import { useCorvane } from 'core/homeWifi/useCorvane';
import { useHubHighlight } from 'engagement/highlights/useHubHighlight';

/** Tells home Wi-Fi customers once that they can rename their devices. */
export const useRenameHighlight = () =>
  useHubHighlight('broadband', 'renameDevice', useCorvane().isCorvaneCustomer);
