import { Events } from 'platform/chat/port';
import { isAndroid, switchOn } from './phoneWithKits';

const loadChat = (): typeof import('platform/chat/kit') => require('platform/chat/kit');
const loadMeasurement = (): typeof import('platform/measurement/kit') =>
  require('platform/measurement/kit');

test('services report that their native module is missing', async () => {
  switchOn();
  const { chat } = loadChat();
  const { measurement } = loadMeasurement();
  const { survey } = require('platform/survey/kit');
  const { audience } = require('platform/audience/kit');

  await expect(chat.initialize({})).rejects.toThrow('kit is missing');
  await expect(chat.logout()).resolves.toBeUndefined();
  expect(measurement.isAvailable()).toBe(false);
  await expect(measurement.setSDKEnabled(true)).rejects.toThrow('kit is missing');
  await expect(survey.start('token')).rejects.toThrow('kit is missing');
  expect(await audience.start()).toEqual({
    status: 'ERROR',
    message: expect.stringContaining('kit is missing'),
  });
});

test("chat uses the operator's module", async () => {
  const LivePersonBridge = {
    ...{ addListener() {}, removeListeners() {} },
    initialize: jest.fn(),
    getUnreadMessagesCount: async () => 2,
    logout: () => Promise.reject(new Error('Offline')),
  };
  const { emit } = switchOn({ LivePersonBridge });
  const { chat } = loadChat();
  const listener = jest.fn();
  const stop = chat.subscribe(Events.ON_LINK_CLICKED, listener);

  await chat.initialize({ accountID: '1', appInstallID: '2' });
  emit(Events.ON_LINK_CLICKED, { url: 'first' });
  stop();
  emit(Events.ON_LINK_CLICKED, { url: 'second' });

  expect(LivePersonBridge.initialize).toHaveBeenCalledWith({ accountID: '1', appInstallID: '2' });
  expect(listener.mock.calls).toEqual([[{ url: 'first' }]]);
  expect(await chat.getUnreadMessagesCount()).toBe(2);
  await expect(chat.logout()).rejects.toThrow('Offline');
});

test('chat starts again after a logout, because the vendor’s service stops with it', async () => {
  const steps: string[] = [];
  const LivePersonBridge = {
    ...{ addListener() {}, removeListeners() {} },
    initialize: async () => steps.push('start'),
    logout: async () => steps.push('logout'),
  };
  switchOn({ LivePersonBridge });
  const { chat } = loadChat();

  await chat.logout();
  await chat.initialize({ accountID: '1', appInstallID: '2' });
  await chat.logout();
  expect(steps).toEqual(['logout', 'start', 'logout', 'start']);
});

test("measurement uses the operator's module, on Android only", async () => {
  const InsightCoreModule = { getGUID: async () => 'guid-1', setSDKEnabled: jest.fn() };
  switchOn({ InsightCoreModule });
  const { measurement } = loadMeasurement();

  await measurement.setSDKEnabled(false);

  expect(measurement.isAvailable()).toBe(isAndroid);
  expect(await measurement.getGUID()).toBe('guid-1');
  expect(InsightCoreModule.setSDKEnabled).toHaveBeenCalledWith(false);
});
