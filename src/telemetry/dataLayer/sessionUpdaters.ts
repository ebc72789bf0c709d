import { NON_SCREEN_LOCATIONS } from 'helpers/events';
import { noop } from 'helpers/values';
import { analytics } from 'platform/analytics';
import { network } from 'platform/network';
import { sessionReplay } from 'platform/sessionReplay';
import { useEffect } from 'react';
import { useSessionUpdate } from './useSessionUpdate';

export function ConnectivitySessionUpdater() {
  const update = useSessionUpdate(NON_SCREEN_LOCATIONS.CONNECTIVITY_SESSION_UPDATER);
  useEffect(
    () =>
      network.subscribe(({ type, isConnected, isInternetReachable, carrier }) =>
        update({
          platformConnectionType: type,
          platformIsConnected: isConnected ?? undefined,
          platformIsInternetReachable: isInternetReachable ?? undefined,
          platformCarrier: carrier,
        }),
      ),
    [update],
  );
  return null;
}

export function AdobeSessionUpdater() {
  const update = useSessionUpdate(NON_SCREEN_LOCATIONS.ADOBE_SESSION_UPDATER);
  useEffect(() => {
    analytics
      .getExperienceCloudId()
      .then((adobeExperienceCloudId) => update({ adobeExperienceCloudId }), noop);
  }, [update]);
  return null;
}

export function ContentsquareSessionUpdater() {
  const update = useSessionUpdate(NON_SCREEN_LOCATIONS.CONTENTSQUARE_SESSION_UPDATER);
  useEffect(
    () =>
      sessionReplay.subscribeToLink((contentsquareSessionReplayLink) =>
        update({ contentsquareSessionReplayLink }),
      ),
    [update],
  );
  return null;
}
