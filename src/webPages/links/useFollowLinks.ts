import {
  getActionFromState,
  type NavigationAction,
  type NavigationContainerRef,
} from '@react-navigation/native';
import { useLogger } from 'core/logger/useLogger';
import { rememberSignOuts } from 'core/session/signInNumber';
import { isSignInRedirect } from 'core/signIn/isSignInRedirect';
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
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { redactAddress, updateObfuscationRules } from 'telemetry/redaction/redactAddress';
import { parseLink } from './createLinking';
import type { DeeplinkConfiguration } from './deeplinkConfiguration';
import { LinkInboxContext } from './LinkInbox';
import { reportDeeplinkUrl } from './reportDeeplinkUrl';

type Container = RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null>;

/** Follows links that arrive while the app runs, from outside or from its own screens. */
export function useFollowLinks(container: Container, configuration: DeeplinkConfiguration) {
  const logger = useLogger();
  const { trackAnalyticsDeeplink } = useAnalytics();
  const inbox = use(LinkInboxContext);
  const [launchLink] = useState(inbox.getLink);
  const pendingLink = useRef<{ action?: NavigationAction; isValid(): boolean }>(undefined);

  /**
   * Follows the last link as soon as the tabs are mounted. A link that arrives before the sign-in
   * waits until then. A sign-out discards it.
   */
  const followPendingLink = useCallback(() => {
    const root = container.current?.getRootState();
    if (!root?.routeNames.includes(ScreenNames.TAB_NAVIGATOR)) return;
    inbox.clear();
    const action = pendingLink.current?.isValid() ? pendingLink.current.action : undefined;
    pendingLink.current = undefined;
    if (action) container.current?.dispatch({ target: root.key, ...action });
  }, [container, inbox]);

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
      const state = parseLink(url, configuration);
      if (state) {
        const action = getActionFromState(state, configuration);
        pendingLink.current = { action, isValid: rememberSignOuts() };
      }
      followPendingLink();
    },
    [container, configuration, logger, trackAnalyticsDeeplink, followPendingLink],
  );

  const trackLaunch = useEffectEvent((url: string | null) => {
    if (!url) return;
    updateObfuscationRules();
    const reported = redactAddress(url);
    if (reported) trackAnalyticsDeeplink(reported);
  });

  useEffect(() => void launchLink.then(trackLaunch), [launchLink]);
  useEffect(() => incomingAddresses.subscribe(followLink), [followLink]);

  return { getLaunchLink: inbox.getLink, followLink, followPendingLink };
}
