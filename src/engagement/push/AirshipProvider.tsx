import { KovaEnvironmentVariables } from 'config/settings';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { AirshipContext, type AirshipContextValue } from 'core/push/useAirshipContext';
import { isSignInRedirect } from 'core/signIn/isSignInRedirect';
import { useAppSelector } from 'core/store';
import { EventAction } from 'helpers/events';
import { noop } from 'helpers/values';
import { appState } from 'platform/appState';
import { device } from 'platform/device';
import { digest } from 'platform/digest';
import { incomingAddresses } from 'platform/incomingAddresses';
import { push } from 'platform/push';
import {
  type PropsWithChildren,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { isMessageFor } from './isMessageFor';

export const AirshipAction = {
  PushNotificationReceived: 'Push notification received',
  PushNotificationPressed: 'Push notification pressed',
} as const;

/** Changes to these values do not re-render anything. */
type PushState = { userToken?: string; deepLink?: string; messageId?: string };

const createContextValue = (
  state: PushState,
  partyId?: string,
): AirshipContextValue & { setMessageId(messageId: string): void } => ({
  uaUserToken: state.userToken,
  getUaUserToken() {
    if (state.userToken) return Promise.resolve(state.userToken);
    if (!partyId) return undefined;
    return digest.hmacSha256(partyId, KovaEnvironmentVariables.getValue('UA_HASH_KEY') ?? '');
  },
  setUaUserToken(token) {
    state.userToken = token;
    return token;
  },
  resetUaUserToken() {
    state.userToken = undefined;
  },
  shouldShowMessage: (message) => isMessageFor(state.userToken, message),
  async validateHasUnreadMessage() {
    if (device.os === 'ios') await push.ios.setBadgeNumber(0);
    return false;
  },
  getPushDeeplinkUrl: () => state.deepLink,
  setPushDeeplinkUrl(url) {
    state.deepLink = url;
    state.messageId = undefined;
    return url;
  },
  setMessageId(messageId) {
    state.deepLink = undefined;
    state.messageId = messageId;
  },
  takeMessageId() {
    const { messageId } = state;
    state.messageId = undefined;
    return messageId;
  },
});

/**
 * Reports push notifications, and keeps the link or message of the latest one until the app can open
 * it.
 */
export function AirshipProvider({ children }: PropsWithChildren) {
  const { emitEvent } = useDataLayer();
  const partyId = useAppSelector(({ auth }) => auth.tokens?.partyID);
  const [state] = useState<PushState>({});
  const value = useMemo(() => createContextValue(state, partyId), [state, partyId]);

  const storeLink = useEffectEvent(value.setPushDeeplinkUrl);
  const storeMessage = useEffectEvent(value.setMessageId);
  const clearBadge = useEffectEvent(() => value.validateHasUnreadMessage().catch(noop));
  const report = useEffectEvent((message: string) =>
    emitEvent(EventAction.APP_PUSH_EVENT, 'airship.provider', { message }),
  );

  // A layout effect subscribes before the effects of child components do. The link or message is
  // therefore stored first, and a child's listener can then open and clear it.
  useLayoutEffect(() => {
    const unsubscribers = [
      push.subscribe('deepLink', ({ deepLink }) => storeLink(deepLink)),
      // Any other link replaces that of a push message, which would otherwise open on top of it.
      incomingAddresses.subscribe((url) => isSignInRedirect(url) || storeLink()),
      push.subscribe(
        'displayMessageCenter',
        ({ messageId }) => messageId && storeMessage(messageId),
      ),
      push.subscribe('pushReceived', () => report(AirshipAction.PushNotificationReceived)),
      push.subscribe('notificationResponse', () => report(AirshipAction.PushNotificationPressed)),
    ];
    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe();
    };
  }, []);

  // Screens clear the badge when they open, but stay open while the customer is using another app.
  useEffect(() => appState.subscribe((isActive) => isActive && clearBadge()), []);

  useEffect(() => {
    if (!__DEV__ || !push.isAvailable()) return;
    push.getChannelId().then((id) => console.debug(device.os, 'channelId', id), noop);
  }, []);

  return <AirshipContext value={value}>{children}</AirshipContext>;
}
