import { useCorvane } from 'core/homeWifi/useCorvane';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation, useRedirect } from '../../../network/opening';
import { useHubPage, usePlatformAnswer } from '../../../network/provider';

/** Pods need the Wi-Fi pack and an active hub. Gives the frame its state while that is not known. */
export function usePodAccess() {
  const { close, modalNav } = useCorvNavigation();
  const { hasWifiPack, isCorvaneAccountActivated } = useCorvane();
  const { refresh } = useHubPage();
  const answer = usePlatformAnswer();
  const isAllowed = hasWifiPack && isCorvaneAccountActivated;
  const isRefused = !isAllowed && answer === 'known';

  useRedirect(() => {
    close();
    if (hasWifiPack) modalNav({ screen: ScreenNames.CORV_HUB_INACTIVE_MODAL });
  }, isRefused);

  return {
    isLoading: !isAllowed && answer !== 'failed',
    isError: !isAllowed && answer === 'failed',
    retry: refresh,
  };
}
