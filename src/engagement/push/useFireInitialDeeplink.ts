import { useAirshipContext } from 'core/push/useAirshipContext';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDeepLinkHandler } from 'webPages/links/useDeepLinkHandler';

/** Opens the link of the notification that launched the app, once. */
export function useFireInitialDeeplink(isReady = true) {
  const { getPushDeeplinkUrl, setPushDeeplinkUrl } = useAirshipContext();
  const open = useDeepLinkHandler();
  const hasFired = useRef(false);

  const fire = useEffectEvent(() => {
    const url = getPushDeeplinkUrl();
    if (!url || hasFired.current) return;
    hasFired.current = true;
    open(url);
    setPushDeeplinkUrl();
  });

  useEffect(() => {
    if (isReady) fire();
  }, [isReady]);
}
