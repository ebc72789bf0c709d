import { KovaEnvironmentVariables } from 'config/settings';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { AirshipContext, type AirshipContextValue } from 'core/push/useAirshipContext';
import { useAppSelector } from 'core/store';
import { EventAction } from 'helpers/events';
import { noop } from 'helpers/values';
import { digest } from 'platform/digest';
import { push } from 'platform/push';
import { getPhone } from 'platform/recorder/playedPhone';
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
type Held = { userToken?: string; deepLink?: string };

const createContextValue = (held: Held, partyId?: string): AirshipContextValue => ({
  uaUserToken: held.userToken,
  getUaUserToken() {
    if (held.userToken) return Promise.resolve(held.userToken);
    if (!partyId) return undefined;
    return digest.hmacSha256(partyId, KovaEnvironmentVariables.getValue('UA_HASH_KEY') ?? '');
  },
  setUaUserToken(token) {
    held.userToken = token;
    return token;
  },
  resetUaUserToken() {
    held.userToken = undefined;
  },
  shouldShowMessage: (message) => isMessageFor(held.userToken, message),
  async validateHasUnreadMessage() {
    if (getPhone() === 'ios') await push.ios.setBadgeNumber(0);
    return false;
  },
  getPushDeeplinkUrl: () => held.deepLink,
  setPushDeeplinkUrl(url) {
    held.deepLink = url;
    return url;
  },
});

/** Reports push notifications, and keeps the link of the latest one until the app can open it. */
export function AirshipProvider({ children }: PropsWithChildren) {
  const { emitEvent } = useDataLayer();
  const partyId = useAppSelector(({ auth }) => auth.tokens?.partyID);
  const [held] = useState<Held>({});
  const value = useMemo(() => createContextValue(held, partyId), [held, partyId]);

  const hold = useEffectEvent(value.setPushDeeplinkUrl);
  const report = useEffectEvent((message: string) =>
    emitEvent(EventAction.APP_PUSH_EVENT, 'airship.provider', { message }),
  );

  // Subscribes in a layout effect, before the listeners in child components. They clear the link
  // once they have opened it.
  useLayoutEffect(() => {
    const stops = [
      push.subscribe('deepLink', ({ deepLink }) => hold(deepLink)),
      push.subscribe('pushReceived', () => report(AirshipAction.PushNotificationReceived)),
      push.subscribe('notificationResponse', () => report(AirshipAction.PushNotificationPressed)),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  useEffect(() => {
    if (!__DEV__ || !push.isAvailable()) return;
    push.getChannelId().then((id) => console.debug(getPhone(), 'channelId', id), noop);
  }, []);

  return <AirshipContext value={value}>{children}</AirshipContext>;
}
