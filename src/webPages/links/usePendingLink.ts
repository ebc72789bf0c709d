import { getStateFromPath, type NavigationContainerRef } from '@react-navigation/native';
import { hasSessionEnded } from 'core/session/endedSession';
import { type RootState, useAppSelector } from 'core/store';
import { selectLastCustomer } from 'core/store/corvaneSlice';
import { forgetAddress } from 'design/navigation/forgetAddress';
import { linkService } from 'platform/linkService';
import { type RefObject, use, useEffectEvent, useLayoutEffect, useReducer, useRef } from 'react';
import { useStore } from 'react-redux';
import { parseLink } from './createLinking';
import type { DeeplinkConfiguration } from './deeplinkConfiguration';
import { getOpenedAddress } from './getOpenedAddress';
import { LinkInboxContext } from './LinkInbox';

export type Container = RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null>;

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
 * Keeps the latest link until the tabs are open. At a sign-out, it stays with its customer if it has
 * not opened yet, or if the session has ended while its page was open.
 *
 * Until then, links also wait in `LinkInbox`, which outlasts closed gates, in `AirshipProvider` and in
 * the link service. A sign-out leaves none of them there, because the next customer would open it.
 */
export function usePendingLink(
  container: Container,
  configuration: DeeplinkConfiguration,
  reportLink: (url: string) => void,
) {
  const inbox = use(LinkInboxContext);
  const { getState } = useStore<RootState>();
  const pendingLink = useRef<PendingLink>(undefined);
  const [containerKey, replaceContainer] = useReducer((key: number) => key + 1, 0);
  const isSignedIn = useAppSelector(({ user }) => user.isAuthenticated);

  function keepLink(url: string) {
    pendingLink.current = { parse: () => parseLink(url, configuration) };
  }

  const handleSignOut = useEffectEvent(() => {
    // The link service passes the link that it is still keeping to its next listener.
    linkService.subscribe((opened) => {
      const address = getOpenedAddress(opened);
      if (!address) return;
      reportLink(address);
      keepLink(address);
    })();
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
    if (inbox.updateSignIn(isSignedIn)) handleSignOut();
  }, [inbox, isSignedIn]);

  return {
    /** Changes if the navigation container has to be replaced. */
    containerKey,
    keepLink,
    /** Returns the state that the link opens, unless it belongs to another customer. */
    takeLink() {
      inbox.clear();
      const link = pendingLink.current;
      pendingLink.current = undefined;
      const isForCustomer = !link?.owner || link.owner === selectLastCustomer(getState());
      return isForCustomer ? link?.parse() : undefined;
    },
  };
}
