import { ScreenNames } from 'helpers/screens';
import { LOADING_TIMEOUT } from 'helpers/timeLimits';
import { within } from 'helpers/within';
import { wifiManager } from 'platform/wifi';
import { useRef, useState } from 'react';
import { useCorvNavigation } from '../../network/opening';
import { useWifiCredentials } from '../../settings/credentials/useWifiCredentials';

async function tryToJoin(ssid?: string | null, password?: string | null) {
  // Without a password, the phone would join any open network of this name, even a stranger's.
  if (!ssid || !password) return false;
  return wifiManager.connectProtected(ssid, password, false).then(
    () => true,
    () => false,
  );
}

type Options = {
  /** Whether the error screen opens above the current screen or replaces it. */
  openError: 'navigate' | 'replace';
};

/** Returns a function that connects the phone to the hub's Wi-Fi and then shows the result. */
export function useJoinWifi({ openError }: Options) {
  const navigation = useCorvNavigation();
  const { data, isPending, refetch } = useWifiCredentials();
  const [isJoining, setIsJoining] = useState(false);
  // A ref, because both presses of a double press can arrive before the next render.
  const isInProgress = useRef(false);

  /**
   * Refetches the credentials if they failed to load. The next screen does not retry, because a
   * failed query is not retried while another screen is using it.
   */
  const getCredentials = async () =>
    data ??
    within(LOADING_TIMEOUT, refetch()).then(
      (query) => query.data,
      () => undefined,
    );

  async function join() {
    if (isInProgress.current) return;
    isInProgress.current = true;
    setIsJoining(true);
    const credentials = await getCredentials();
    const hasJoined = await tryToJoin(credentials?.ssid, credentials?.password);
    isInProgress.current = false;
    setIsJoining(false);

    if (!navigation.isFocused()) return;
    if (hasJoined) navigation.replace(ScreenNames.CORV_HUB_ONBOARDING_CONFIRM_DEVICE_CONNECTION);
    else navigation[openError](ScreenNames.CORV_HUB_ONBOARDING_DEVICE_CONNECTION_ERROR);
  }

  return { join, isJoining, isLoading: isPending && !isJoining };
}
