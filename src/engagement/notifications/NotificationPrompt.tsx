import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useAirshipContext } from 'core/push/useAirshipContext';
import { getSignInSignal } from 'core/session/currentSignIn';
import {
  PUSH_NOTIFICATIONS_PROMPTED,
  PUSH_NOTIFICATIONS_SKIPPED,
} from 'core/session/userStorageKeys';
import { useStorage } from 'core/storage/useStorage';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { EventAction } from 'helpers/events';
import { noop } from 'helpers/values';
import { push } from 'platform/push';
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { useDeepLinkHandler } from 'webPages/links/useDeepLinkHandler';
import { LazyScreen } from '../LazyScreen';

const loadPager = () => import('./NotificationsPermission');

/**
 * Asks once on each phone whether the app may send notifications, and opens links from
 * notifications.
 */
export const NotificationPrompt = ({ children }: PropsWithChildren) =>
  push.isAvailable() ? <Gate>{children}</Gate> : children;

function Gate({ children }: PropsWithChildren) {
  const [wasPrompted, storePrompted] = useStorage<boolean>(PUSH_NOTIFICATIONS_PROMPTED, false);
  const [wasSkipped, storeSkipped] = useStorage<boolean>(PUSH_NOTIFICATIONS_SKIPPED, false);
  // Opens the app even if there is nothing to show or the choice cannot be stored. The next start
  // then asks again.
  const [isOpenThisRun, setIsOpenThisRun] = useState(false);
  const open = () => setIsOpenThisRun(true);
  useFollowPushLinks();
  useReportOptIn(wasPrompted);

  if (wasPrompted === undefined || wasSkipped === undefined) {
    return <LoadingAnimationScreen isPlaceholder />;
  }
  if (wasPrompted || wasSkipped || isOpenThisRun) return children;
  return (
    <LazyScreen load={loadPager} onUnavailable={open}>
      {({ NotificationsPermission }) => (
        <NotificationsPermission
          onPushPrompted={() => storePrompted(true).then(open)}
          onPushSkipped={() => storeSkipped(true).then(open)}
          onUnavailable={open}
        />
      )}
    </LazyScreen>
  );
}

function useFollowPushLinks() {
  const openLink = useDeepLinkHandler();
  const { setPushDeeplinkUrl } = useAirshipContext();
  const follow = useEffectEvent((link: string) => {
    // Clears the stored link. Otherwise the tabs would open it again the next time they mount.
    setPushDeeplinkUrl();
    openLink(link);
  });
  useEffect(() => push.subscribe('deepLink', ({ deepLink }) => follow(deepLink)), []);
}

function useReportOptIn(wasPrompted?: boolean) {
  const { emitSessionContextUpdate } = useDataLayer();
  const report = useEffectEvent((notificationOptIn: boolean) =>
    emitSessionContextUpdate(EventAction.APP_PUSH_EVENT, 'NotificationPrompt', {
      notificationOptIn,
    }),
  );

  useEffect(() => {
    if (!wasPrompted) return;
    const signIn = getSignInSignal();
    push.getNotificationStatus().then(({ areNotificationsAllowed }) => {
      if (!signIn.aborted) report(areNotificationsAllowed);
    }, noop);
  }, [wasPrompted]);
}
