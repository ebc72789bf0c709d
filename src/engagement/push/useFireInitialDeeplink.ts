import { useAirshipContext } from 'core/push/useAirshipContext';
import { useEffect, useEffectEvent } from 'react';
import { useDeepLinkHandler } from 'webPages/links/useDeepLinkHandler';

/** Opens the link of the notification that launched the app, once. */
export function useFireInitialDeeplink(isReady = true) {
  const { getPushDeeplinkUrl, setPushDeeplinkUrl } = useAirshipContext();
  const open = useDeepLinkHandler();

  const fire = useEffectEvent(() => {
    const url = getPushDeeplinkUrl();
    if (!url) return;
    setPushDeeplinkUrl();
    open(url);
  });

  useEffect(() => {
    if (isReady) fire();
  }, [isReady]);
}
