import {
  getActionFromState,
  getStateFromPath,
  type NavigationContainerRef,
} from '@react-navigation/native';
import { useLogger } from 'core/logger/useLogger';
import { hasSessionEnded } from 'core/session/endedSession';
import { isSignInRedirect } from 'core/signIn/isSignInRedirect';
import { type RootState, useAppSelector } from 'core/store';
import { selectLastCustomer } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { incomingAddresses } from 'platform/incomingAddresses';
import {
  type RefObject,
  use,
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useReducer,
  useRef,
  useState,
} from 'react';
import { useStore } from 'react-redux';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { redactAddress, updateObfuscationRules } from 'telemetry/redaction/redactAddress';
import { parseLink } from './createLinking';
import type { DeeplinkConfiguration } from './deeplinkConfiguration';
import { followInSteps } from './followInSteps';
import { forgetAddress } from './forgetAddress';
import { LinkInboxContext } from './LinkInbox';
import { reportDeeplinkUrl } from './reportDeeplinkUrl';

type Container = RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null>;

type PendingLink = {
  parse(): ReturnType<typeof parseLink>;
  /** Set at a sign-out: the tracking id of the only customer for whom the link opens. */
  owner?: string;
};

type State = { index?: number; routes: readonly { path?: string; state?: State }[] };

/** Returns the path of the link that has opened the current page. The library keeps it in the route. */
function getOpenLink(state?: State): string | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route && (getOpenLink(route.state) ?? route.path);
}

/**
 * Follows links that arrive while the app runs, from outside or from its own screens. A link waits
 * until the tabs are open. At a sign-out, it stays with its customer if it has not opened yet, or if
 * the session has ended while its page was open.
 */
export function useFollowLinks(container: Container, configuration: DeeplinkConfiguration) {
  const logger = useLogger();
  const { trackAnalyticsDeeplink } = useAnalytics();
  const inbox = use(LinkInboxContext);
  const { getState } = useStore<RootState>();
  const [launchLink] = useState(inbox.getLink);
  /** The latest link, until the tabs are open. */
  const pendingLink = useRef<PendingLink>(undefined);
  const [containerKey, replaceContainer] = useReducer((key: number) => key + 1, 0);
  const isSignedIn = useAppSelector(({ user }) => user.isAuthenticated);
  const wasSignedIn = useRef(isSignedIn);

  const followPendingLink = useCallback(() => {
    const root = container.current?.getRootState();
    if (!root?.routeNames.includes(ScreenNames.TAB_NAVIGATOR)) return;
    inbox.clear();
    const link = pendingLink.current;
    pendingLink.current = undefined;
    const isForCustomer = !link?.owner || link.owner === selectLastCustomer(getState());
    const state = isForCustomer && link?.parse();
    const action = state && getActionFromState(state, configuration);
    if (action && container.current) followInSteps(action, container.current);
  }, [container, configuration, inbox, getState]);

  const handleSignOut = useEffectEvent(() => {
    const hasOpened = container.current?.isReady();
    const path = getOpenLink(container.current?.getState());
    if (path && (!hasOpened || hasSessionEnded())) {
      pendingLink.current ??= { parse: () => getStateFromPath(path, configuration) };
    }
    const link = pendingLink.current;
    const owner = link?.owner ?? selectLastCustomer(getState());
    // Discard the link of a customer without a tracking id, whom the app could not recognise later.
    pendingLink.current = link && owner ? { ...link, owner } : undefined;
    // The inbox and the container may still have the link, and would open it for the next customer.
    inbox.setLink(null);
    if (hasOpened) return;
    forgetAddress();
    replaceContainer();
  });

  // Other effects run too late, because the container then no longer knows the open page.
  useLayoutEffect(() => {
    if (wasSignedIn.current && !isSignedIn) handleSignOut();
    wasSignedIn.current = isSignedIn;
  }, [isSignedIn]);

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
      pendingLink.current = { parse: () => parseLink(url, configuration) };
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

  return { containerKey, getLaunchLink: inbox.getLink, followLink, followPendingLink };
}
