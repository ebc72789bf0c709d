import { useNavigation } from '@react-navigation/native';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { openHighlight } from 'engagement/highlights/openHighlight';
import { useOneTimeHighlight } from 'engagement/highlights/useOneTimeHighlight';
import { useEffect } from 'react';

const originHub = 'broadband';

/** Tells home Wi-Fi customers once that they can rename their devices. */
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
