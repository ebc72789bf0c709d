import { buildSettings } from 'platform/buildSettings';
import { remoteValues } from 'platform/remoteConfig/memory';
import type { Fields } from './consumer';
import { createConsumers } from './createConsumers';
import { createDataLayer } from './createDataLayer';

const logger = { info: jest.fn(), warn: jest.fn(), error: jest.fn(), forceFlush: jest.fn() };

function startDataLayer(settings: Fields = {}) {
  Object.assign(remoteValues, { feature_flag_qelm_logging_consumer: true }, settings);
  const dataLayer = createDataLayer({ os: 'ios' });
  dataLayer.setConsumers(createConsumers(logger, {}, () => false));
  jest.clearAllMocks();
  return dataLayer;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ now: 1000 });
  for (const key of Object.keys(remoteValues)) delete remoteValues[key];
});

test.each<[string, string, Fields | undefined, object]>([
  ['without metadata', 'app.event', undefined, { message: 'app.event occurred in home' }],
  ['with its own message', 'app.event', { message: 'Hello' }, { message: 'Hello' }],
  [
    'whose message is not a string',
    'app.event',
    { message: 7 },
    { message: 'app.event occurred in home' },
  ],
  [
    'with two durations',
    'app.interaction.end',
    { message: '', duration: 1, sessionDuration: 2, timeSinceLastSession: '3' },
    { message: '', duration: 2 },
  ],
])('logs an event %s', (_, action, metaData, fields) => {
  startDataLayer().emitEvent(action, 'home', metaData);
  expect(logger.info).toHaveBeenCalledWith({
    key: action,
    ...fields,
    custom: {
      metaData: metaData && JSON.stringify(metaData),
      dataLayerTimestamp: 1000,
      eventLocation: 'home',
    },
  });
});

test('logs error events at error level, with their URL', () => {
  startDataLayer().emitEvent('app.cms.error', 'home', { url: '/pod', mismatchTotal: '7' });
  expect(logger.error.mock.lastCall[0].custom).toMatchObject({ url: '/pod' });
  expect(logger.error.mock.lastCall[0].custom).not.toHaveProperty('sourcePointMismatchTotal');
  expect(logger.info).not.toHaveBeenCalled();
});

test('logs the session context either with each event or on each change', () => {
  const changes = startDataLayer();
  changes.emitSessionContextUpdate('app.data.session.update', 'updater', { locale: 'en-IE' });
  expect(logger.info).toHaveBeenCalledWith({
    message: 'app.data.session.update occurred in updater',
    key: 'app.data.session.update',
    custom: { os: 'ios', locale: 'en-IE', eventLocation: 'updater' },
  });

  logger.info.mockClear();
  const events = startDataLayer({ session_context_update_only: false });
  events.emitSessionContextUpdate('app.data.session.update', 'updater', { locale: 'en-IE' });
  expect(logger.info).not.toHaveBeenCalled();
  events.emitEvent('app.event', 'home');
  expect(logger.info.mock.lastCall[0].custom).toMatchObject({ os: 'ios', locale: 'en-IE' });
});

test('logs nothing until the next start if it was disabled when the app started', () => {
  const dataLayer = startDataLayer({ feature_flag_qelm_logging_consumer: false });
  remoteValues.feature_flag_qelm_logging_consumer = true;
  dataLayer.emitEvent('app.error', 'home');
  dataLayer.emitSessionContextUpdate('app.data.session.update', 'updater', {});
  expect([...logger.info.mock.calls, ...logger.error.mock.calls]).toEqual([]);
});

test('request and response bodies appear neither in the log nor in the console', () => {
  buildSettings.DEBUG_DATA_LAYER = 'true';
  const print = jest.spyOn(console, 'debug').mockImplementation();
  startDataLayer().emitEvent('app.network.request', 'vantor-network-interceptor', {
    url: '/graphql',
    requestPayload: { password: 'hunter2' },
    responsePayload: 'hunter2',
  });
  expect(print).toHaveBeenCalledWith('EMITTED EVENT', expect.stringContaining('/graphql'));
  expect(logger.info).toHaveBeenCalledTimes(1);
  expect(JSON.stringify([print.mock.calls, logger.info.mock.calls])).not.toContain('hunter2');
});
