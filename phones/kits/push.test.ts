import type { PushConfiguration } from 'platform/push/port';
import { isAndroid, settle, switchOn } from './phoneWithKits';

const configuration: PushConfiguration = {
  default: { appKey: 'key', appSecret: 'secret' },
  site: 'us',
  urlAllowList: ['*'],
  android: { notificationConfig: { icon: 'ic_notification', accentColor: '#0000FF' } },
};

function start() {
  const { native, emit } = switchOn();
  const { push }: typeof import('platform/push/kit') = require('platform/push/kit');
  return { service: native.RNAirship, emit, push };
}

test('changes wait until the service has started, but not for the permission dialog', async () => {
  const { service, push } = start();
  let lift = (_isReady: boolean) => {};
  service.takeOff.mockReturnValue(new Promise((resolve) => (lift = resolve)));
  service.pushEnableUserNotifications.mockReturnValue(new Promise(() => {}));

  push.takeOff(configuration);
  push.enableUserNotifications();
  push.identify('amara');
  push.addTags('transcomms', ['a', 'b']);
  push.setTags('transcomms', []);
  await settle();
  expect(service.takeOff).toHaveBeenCalledWith(configuration);
  expect(service.contactIdentify).not.toHaveBeenCalled();

  lift(true);
  await settle();
  expect(service.contactIdentify).toHaveBeenCalledWith('amara');
  expect(service.channelEditTagGroups.mock.calls).toEqual([
    [[{ operationType: 'add', group: 'transcomms', tags: ['a', 'b'] }]],
    [[{ operationType: 'set', group: 'transcomms', tags: [] }]],
  ]);
});

test('a failed call rejects, and does not block the next ones', async () => {
  const { service, push } = start();
  service.takeOff.mockResolvedValue(false);
  service.contactReset.mockRejectedValue(new Error('Not flying'));
  service.channelGetChannelId.mockResolvedValue(null);

  await expect(push.takeOff(configuration)).rejects.toThrow('did not take off');
  await expect(push.resetContact()).rejects.toThrow('Not flying');
  expect(await push.getChannelId()).toBeUndefined();
});

test('refreshes the messages before returning them, and returns the last ones offline', async () => {
  const { service, push } = start();
  const message = { id: 'welcome', extras: { communicationId: '7' } };
  service.messageCenterGetMessages.mockResolvedValue([]);
  service.messageCenterRefresh.mockImplementationOnce(async () => {
    const fetched = [{ ...message, sentDate: 1_700_000_000_000 }];
    service.messageCenterGetMessages.mockResolvedValue(fetched);
  });
  const messages = [{ ...message, sentDate: new Date('2023-11-14T22:13:20Z') }];
  expect(await push.getMessages()).toEqual(messages);

  service.messageCenterRefresh.mockRejectedValue(new Error('offline'));
  expect(await push.getMessages()).toEqual(messages);
});

test.each([
  ['deepLink', 'com.airship.deep_link'],
  ['pushReceived', 'com.airship.push_received'],
  ['notificationResponse', 'com.airship.notification_response'],
  ['displayMessageCenter', 'com.airship.display_message_center'],
] as const)('reports "%s" to current listeners only', async (name, type) => {
  const { service, emit, push } = start();
  const { AppRegistry }: typeof import('react-native') = require('react-native');
  const [leaving, staying] = [jest.fn(), jest.fn()];
  const leave = push.subscribe(name, leaving);
  push.subscribe(name, staying);

  service.pending[type] = [{ messageId: 'welcome' }];
  emit('com.airship.pending_events');
  if (isAndroid) AppRegistry.startHeadlessTask(1, 'AirshipAndroidBackgroundEventTask', {});
  leave();
  await settle();

  expect(leaving).not.toHaveBeenCalled();
  expect(staying.mock.calls).toEqual([[{ messageId: 'welcome' }]]);
});
