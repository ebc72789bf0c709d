import { useCorvane } from 'core/homeWifi/useCorvane';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../../network/opening';
import { useAccessCheck } from '../../useAccessCheck';

/** Closes the screen unless the customer has an active hub and the Wi-Fi pack. Pods need both. */
export function usePodAccess() {
  const { close, modalNav } = useCorvNavigation();
  const { hasWifiPack, isCorvaneAccountActivated } = useCorvane();

  return useAccessCheck(hasWifiPack && isCorvaneAccountActivated, () => {
    close();
    if (hasWifiPack) modalNav({ screen: ScreenNames.CORV_HUB_INACTIVE_MODAL });
  });
}
