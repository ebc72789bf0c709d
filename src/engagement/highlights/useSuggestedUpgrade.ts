import { useRemoteSetting } from 'config/remote';
import { getAutomaticUpdateStatus } from 'engagement/appUpdate/getAutomaticUpdateStatus';
import { useHubHighlight } from './useHubHighlight';

/** Suggests an update on Home, once, to customers with an old version of the app. */
export function useSuggestedUpgrade() {
  const isSwitchedOn = useRemoteSetting('SUGGEST_APP_UPDATE');
  const { shouldShowAutomaticSuggestUpdate } = getAutomaticUpdateStatus();
  useHubHighlight('home', 'suggestedUpgrade', isSwitchedOn && shouldShowAutomaticSuggestUpdate);
}
