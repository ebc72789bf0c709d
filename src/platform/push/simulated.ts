import { createEmitter } from 'helpers/createEmitter';
import { noop } from 'helpers/values';
import { device } from 'platform/device';
import { askAsSystem } from 'platform/simulation/askAsSystem';
import { listenTo } from 'platform/simulation/eventStream';
import { recorder } from 'platform/simulation/recorder';
import { storage } from 'platform/storage';
import type { InboxMessage, Push, PushEvents } from './port';
import { askService, getChannelId } from './simulatedChannel';

const ALLOWED_KEY = 'push-allowed';

const note = async (what: string, details?: unknown) => {
  if (device.os !== 'web') recorder.note('push', what, details);
};

async function tell(what: string, details?: object) {
  note(what, details);
  await askService(what, details);
}

const isAllowed = async () =>
  device.os !== 'web' && (await storage.getItem(ALLOWED_KEY)) === 'true';
const setAllowed = (isEnabled: boolean) => storage.setItem(ALLOWED_KEY, String(isEnabled));

const events = createEmitter<PushEvents>();

/** Simulates a push message that the customer opens as soon as it arrives. */
export function openPushMessage({
  deepLink,
  messageId,
}: {
  deepLink?: string;
  messageId?: string;
}) {
  events.emit('pushReceived', {});
  events.emit('notificationResponse', {});
  if (deepLink) events.emit('deepLink', { deepLink });
  else events.emit('displayMessageCenter', { messageId });
}

let listenerCount = 0;
let delivery: Promise<(() => void) | undefined> | undefined;

/** Fetches messages while there are listeners. Returns a function that stops it. */
function keepDelivering() {
  if (device.os === 'web') return noop;
  listenerCount += 1;
  delivery ??= getChannelId().then(
    (channelId) => listenTo(`push:${channelId}`, openPushMessage),
    () => undefined,
  );
  return () => {
    listenerCount -= 1;
    if (listenerCount > 0) return;
    delivery?.then((stop) => stop?.());
    delivery = undefined;
  };
}

/** Simulates the phone, and calls the service directly. */
export const push: Push = {
  isAvailable: () => device.os !== 'web',
  async takeOff({ default: _credentials, ...configuration }) {
    note('takeOff', configuration);
    // A real kit also starts while the phone is offline.
    askService('register').catch(noop);
  },
  getChannelId,

  isUserNotificationsEnabled: isAllowed,
  async enableUserNotifications() {
    if (device.os === 'web') return false;
    note('enableUserNotifications');
    if (!(await isAllowed())) {
      await setAllowed(await askAsSystem('Allow My Orvo to send you notifications?'));
    }
    return isAllowed();
  },
  async setUserNotificationsEnabled(isEnabled) {
    note('setUserNotificationsEnabled', isEnabled);
    await setAllowed(isEnabled);
  },
  getNotificationStatus: async () => ({ areNotificationsAllowed: await isAllowed() }),

  ios: {
    setAutobadgeEnabled: (isEnabled) => note('setAutobadgeEnabled', isEnabled),
    setBadgeNumber: (number) => note('setBadgeNumber', number),
    setForegroundPresentationOptions: (options) =>
      note('setForegroundPresentationOptions', options),
  },

  identify: (namedUser) => tell('identify', { namedUser }),
  resetContact: () => tell('resetContact'),
  addTags: (group, tags) => tell('addTags', { group, tags }),
  setTags: (group, tags) => tell('setTags', { group, tags }),

  setAutoLaunchDefaultMessageCenter: (isEnabled) =>
    note('setAutoLaunchDefaultMessageCenter', isEnabled),
  async getMessages() {
    const messages = (await askService<InboxMessage[]>('getMessages')) ?? [];
    return messages.map((message) => ({ ...message, sentDate: new Date(message.sentDate) }));
  },

  subscribe(name, listener) {
    const stops = [events.subscribe(name, listener), keepDelivering()];
    return () => {
      for (const stop of stops.splice(0)) stop();
    };
  },
};
