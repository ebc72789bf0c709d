import { useNavigation } from '@react-navigation/native';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { openHighlight } from 'engagement/highlights/openHighlight';
import { useOneTimeHighlight } from 'engagement/highlights/useOneTimeHighlight';
import { useEffect } from 'react';

const originHub = 'broadband';

/** Tells customers of home Wi-Fi, once, that their devices can be renamed. */
export function useRenameHighlight() {
  const navigation = useNavigation();
  const { isCorvaneCustomer } = useCorvane();
  const { showOneTimeHighlight, oneTimeHighlightPodKey } = useOneTimeHighlight({ originHub });

  useEffect(() => {
    if (!isCorvaneCustomer || !showOneTimeHighlight) return;
    if (oneTimeHighlightPodKey !== 'renameDevice') return;
    openHighlight(navigation, oneTimeHighlightPodKey, originHub);
  }, [navigation, isCorvaneCustomer, showOneTimeHighlight, oneTimeHighlightPodKey]);
}
