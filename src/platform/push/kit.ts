import Airship, { EventType, iOS } from '@ua/react-native-airship';
import { takeTurns } from 'helpers/takeTurns';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import type { Push, PushEvents } from './port';

const eventTypes = {
  deepLink: EventType.DeepLink,
  pushReceived: EventType.PushReceived,
  notificationResponse: EventType.NotificationResponse,
  displayMessageCenter: EventType.DisplayMessageCenter,
} satisfies Record<keyof PushEvents, EventType>;

const presentations = {
  list: iOS.ForegroundPresentationOption.List,
  badge: iOS.ForegroundPresentationOption.Badge,
  sound: iOS.ForegroundPresentationOption.Sound,
};

/** Runs changes in order, and only after the kit has started. */
const inTurn = takeTurns();

const editTags = () => Airship.channel.editTagGroups();

export const push: Push = {
  isAvailable: () => true,
  takeOff: ({ default: { appKey = '', appSecret = '' }, ...configuration }) =>
    inTurn(async () => {
      const isReady = await Airship.takeOff({ ...configuration, default: { appKey, appSecret } });
      if (!isReady) throw new Error('The push service did not take off');
    }),
  getChannelId: () => inTurn(async () => (await Airship.channel.getChannelId()) ?? undefined),

  isUserNotificationsEnabled: () => inTurn(() => Airship.push.isUserNotificationsEnabled()),
  // Not queued with the other calls, because the customer may take a long time to answer the
  // dialog.
  enableUserNotifications: async () => Airship.push.enableUserNotifications(),
  setUserNotificationsEnabled: (isEnabled) =>
    inTurn(() => Airship.push.setUserNotificationsEnabled(isEnabled)),
  getNotificationStatus: () => inTurn(() => Airship.push.getNotificationStatus()),

  ios: {
    setAutobadgeEnabled: (isEnabled) =>
      inTurn(() => Airship.push.iOS.setAutobadgeEnabled(isEnabled)),
    setBadgeNumber: (number) => inTurn(() => Airship.push.iOS.setBadgeNumber(number)),
    setForegroundPresentationOptions: (names) =>
      inTurn(() =>
        Airship.push.iOS.setForegroundPresentationOptions(names.map((name) => presentations[name])),
      ),
  },

  identify: (namedUser) => inTurn(() => Airship.contact.identify(namedUser)),
  resetContact: () => inTurn(() => Airship.contact.reset()),
  addTags: (group, [...tags]) => inTurn(() => editTags().addTags(group, tags).apply()),
  setTags: (group, [...tags]) => inTurn(() => editTags().setTags(group, tags).apply()),

  setAutoLaunchDefaultMessageCenter: (isEnabled) =>
    inTurn(async () => Airship.messageCenter.setAutoLaunchDefaultMessageCenter(isEnabled)),
  async getMessages() {
    // A customer can open a message before the phone has fetched the list that contains it.
    // Offline, use the previous list.
    await inTurn(() => within(3000, Airship.messageCenter.refreshMessages())).catch(noop);
    const messages = await inTurn(() => Airship.messageCenter.getMessages());
    return messages.map(({ id, extras = {}, sentDate }) => ({
      id,
      extras,
      sentDate: new Date(sentDate),
    }));
  },

  subscribe(name, listener) {
    // The kit chooses its listeners before it fetches their events, so it may call one that has
    // unsubscribed.
    let isListening = true;
    const subscription = Airship.addListener(eventTypes[name], (event) => {
      if (isListening) listener(event as PushEvents[typeof name]);
    });
    return () => {
      isListening = false;
      subscription.remove();
    };
  },
};
