import { useCorvane } from 'core/homeWifi/useCorvane';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../../network/opening';
import { useAccessCheck } from '../../useAccessCheck';

/**
 * Closes the screen unless the customer has the Wi-Fi pack and a hub that is ready. Pods need both: the
 * app does not load a new hub that is still updating its firmware, so its pods could not be shown.
 */
export function usePodAccess() {
  const { close, modalNav } = useCorvNavigation();
  const { hasWifiPack, isHubReady } = useCorvane();

  return useAccessCheck(hasWifiPack && isHubReady, () => {
    close();
    if (hasWifiPack) modalNav({ screen: ScreenNames.CORV_HUB_INACTIVE_MODAL });
  });
}
