import { getActionFromState, type NavigationContainerRef } from '@react-navigation/native';
import { useLogger } from 'core/logger/useLogger';
import { canGoOn } from 'core/session/endedSession';
import { rememberSignOuts } from 'core/session/signInNumber';
import { isSignInRedirect } from 'core/signIn/isSignInRedirect';
import type { RootState } from 'core/store';
import { ScreenNames } from 'helpers/screens';
import { incomingAddresses } from 'platform/incomingAddresses';
import {
  type RefObject,
  use,
  useCallback,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { useStore } from 'react-redux';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { redactAddress, updateObfuscationRules } from 'telemetry/redaction/redactAddress';
import { parseLink } from './createLinking';
import type { DeeplinkConfiguration } from './deeplinkConfiguration';
import { followInSteps } from './followInSteps';
import { LinkInboxContext } from './LinkInbox';
import { reportDeeplinkUrl } from './reportDeeplinkUrl';

type Container = RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null>;

/** Follows links that arrive while the app runs, from outside or from its own screens. */
export function useFollowLinks(container: Container, configuration: DeeplinkConfiguration) {
  const logger = useLogger();
  const { trackAnalyticsDeeplink } = useAnalytics();
  const inbox = use(LinkInboxContext);
  const { getState } = useStore<RootState>();
  const [launchLink] = useState(inbox.getLink);
  /** The latest link, until the customer can read its page without having to sign in again. */
  const unreadLink = useRef<typeof launchLink | undefined>(launchLink);
  const pendingLink = useRef<{ url: string; isValid(): boolean }>(undefined);

  /**
   * Follows the last link as soon as the tabs are mounted. A link that arrives before the sign-in
   * waits until then. A sign-out discards it.
   */
  const followPendingLink = useCallback(() => {
    const root = container.current?.getRootState();
    if (!root?.routeNames.includes(ScreenNames.TAB_NAVIGATOR)) return;
    inbox.clear();
    if (canGoOn()) unreadLink.current = undefined;
    const link = pendingLink.current;
    pendingLink.current = undefined;
    const state = link?.isValid() && parseLink(link.url, configuration);
    const action = state && getActionFromState(state, configuration);
    if (action && container.current)
      followInSteps({ target: root.key, ...action }, container.current);
  }, [container, configuration, inbox]);

  /**
   * Call this after a sign-out. If the customer could not read the page of the latest link, it opens
   * once they have signed in again, but never for another customer.
   */
  const keepUnreadLink = useCallback(async () => {
    const getCustomer = () => getState().corvane.trackingId;
    const customer = getCustomer();
    const link = unreadLink.current;
    unreadLink.current = undefined;
    const url = customer && (await link);
    if (url) pendingLink.current = { url, isValid: () => getCustomer() === customer };
  }, [getState]);

  const followLink = useCallback(
    (url: string) => {
      if (isSignInRedirect(url)) return;
      const reported = reportDeeplinkUrl(url, logger);
      if (reported) trackAnalyticsDeeplink(reported);

      if (!container.current) {
        logger.info(
          `useDeepLinkHandler called with '${reported ?? '…'}' before the callback from NavigationContainer`,
        );
        return;
      }
      unreadLink.current = Promise.resolve(url);
      pendingLink.current = { url, isValid: rememberSignOuts() };
      followPendingLink();
    },
    [container, logger, trackAnalyticsDeeplink, followPendingLink],
  );

  const trackLaunch = useEffectEvent((url: string | null) => {
    if (!url) return;
    updateObfuscationRules();
    const reported = redactAddress(url);
    if (reported) trackAnalyticsDeeplink(reported);
  });

  useEffect(() => void launchLink.then(trackLaunch), [launchLink]);
  useEffect(() => incomingAddresses.subscribe(followLink), [followLink]);

  return { getLaunchLink: inbox.getLink, keepUnreadLink, followLink, followPendingLink };
}
