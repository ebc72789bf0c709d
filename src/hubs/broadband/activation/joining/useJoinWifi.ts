import { LOADING_TIMEOUT } from 'core/useFirstLoad';
import { ScreenNames } from 'helpers/screens';
import { within } from 'helpers/within';
import { wifiManager } from 'platform/wifi';
import { useRef, useState } from 'react';
import { useCorvNavigation } from '../../network/opening';
import { useWifiCredentials } from '../../settings/credentials/useWifiCredentials';

async function tryToJoin(ssid?: string | null, password?: string | null) {
  // The phone would take an empty password for an open network, which anybody can give this name.
  if (!ssid || !password) return false;
  return wifiManager.connectProtected(ssid, password, false).then(
    () => true,
    () => false,
  );
}

type Options = {
  /** Above the screen that has tried, or in its place. */
  openError: 'navigate' | 'replace';
};

/** Moves the phone onto the hub's Wi-Fi, and shows how that went. */
export function useJoinWifi({ openError }: Options) {
  const navigation = useCorvNavigation();
  const { data, isPending, refetch } = useWifiCredentials();
  const [isJoining, setIsJoining] = useState(false);
  // The second half of a double press can arrive before the screen has been covered.
  const isUnderWay = useRef(false);

  /** A failed request is sent again here, since opening the next screen does not repeat it. */
  const getCredentials = async () =>
    data ??
    within(LOADING_TIMEOUT, refetch()).then(
      (query) => query.data,
      () => undefined,
    );

  async function join() {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsJoining(true);
    const credentials = await getCredentials();
    const hasJoined = await tryToJoin(credentials?.ssid, credentials?.password);
    isUnderWay.current = false;
    setIsJoining(false);

    if (!navigation.isFocused()) return;
    if (hasJoined) navigation.replace(ScreenNames.CORV_HUB_ONBOARDING_CONFIRM_DEVICE_CONNECTION);
    else navigation[openError](ScreenNames.CORV_HUB_ONBOARDING_DEVICE_CONNECTION_ERROR);
  }

  return { join, isJoining, isLoading: isPending && !isJoining };
}
