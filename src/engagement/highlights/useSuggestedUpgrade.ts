import { useNavigation } from '@react-navigation/native';
import { useRemoteSetting } from 'config/remote';
import { getAutomaticUpdateStatus } from 'engagement/appUpdate/getAutomaticUpdateStatus';
import { useEffect } from 'react';
import { openHighlight } from './openHighlight';
import { useOneTimeHighlight } from './useOneTimeHighlight';

const SUGGESTED_UPGRADE = 'suggestedUpgrade';

/** Suggests an update on Home, once, to customers with an old version of the app. */
export function useSuggestedUpgrade() {
  const navigation = useNavigation();
  const isSwitchedOn = useRemoteSetting('SUGGEST_APP_UPDATE');
  const { showOneTimeHighlight, oneTimeHighlightPodKey } = useOneTimeHighlight({
    originHub: 'home',
  });
  const isDue =
    isSwitchedOn && showOneTimeHighlight && oneTimeHighlightPodKey === SUGGESTED_UPGRADE;

  useEffect(() => {
    if (!isDue || !getAutomaticUpdateStatus().shouldShowAutomaticSuggestUpdate) return;
    // Waits until the navigators around Home have mounted.
    const timer = setTimeout(() => openHighlight(navigation, SUGGESTED_UPGRADE));
    return () => clearTimeout(timer);
  }, [isDue, navigation]);
}
