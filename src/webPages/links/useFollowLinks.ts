import { getActionFromState } from '@react-navigation/native';
import { useLogger } from 'core/logger/useLogger';
import { isSignInRedirect } from 'core/signIn/isSignInRedirect';
import { ScreenNames } from 'helpers/screens';
import { incomingAddresses } from 'platform/incomingAddresses';
import { useEffect, useEffectEvent } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import type { DeeplinkConfiguration } from './deeplinkConfiguration';
import { followInSteps } from './followInSteps';
import { reportDeeplinkUrl } from './reportDeeplinkUrl';
import { type Container, usePendingLink } from './usePendingLink';

/**
 * Follows links that arrive while the app runs, from outside or from its own screens. A link waits
 * until the tabs are open.
 */
export function useFollowLinks(container: Container, configuration: DeeplinkConfiguration) {
  const logger = useLogger();
  const { trackAnalyticsDeeplink } = useAnalytics();

  /** Reports a link without its secrets. Returns the address that was reported. */
  function reportLink(url: string) {
    const reported = reportDeeplinkUrl(url, logger);
    if (reported) trackAnalyticsDeeplink(reported);
    return reported;
  }

  const { containerKey, keepLink, takeLink } = usePendingLink(container, configuration, reportLink);

  function followPendingLink() {
    const { current: navigation } = container;
    if (!navigation?.getRootState()?.routeNames.includes(ScreenNames.TAB_NAVIGATOR)) return;
    const state = takeLink();
    const action = state && getActionFromState(state, configuration);
    if (action) followInSteps(action, navigation);
  }

  function followLink(url: string) {
    if (isSignInRedirect(url)) return;
    const reported = reportLink(url);

    if (!container.current) {
      logger.info(
        `useDeepLinkHandler called with '${reported ?? '…'}' before the callback from NavigationContainer`,
      );
      return;
    }
    keepLink(url);
    followPendingLink();
  }

  const receive = useEffectEvent(followLink);
  useEffect(() => incomingAddresses.subscribe((url) => receive(url)), []);

  return { containerKey, followLink, followPendingLink };
}
