import { act, render } from '@testing-library/react-native';
import { fetchFirebase } from 'config/remote';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { postEntries } from 'core/logger/postEntries';
import { setupStore } from 'core/store';
import { clearAuth, setAuth } from 'core/store/authSlice';
import { setUser } from 'core/store/userSlice';
import { reportNetworkState } from 'platform/network/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import { recorder } from 'platform/simulation/recorder';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { LoggingProvider } from 'telemetry/logging';
import { AppDataLayerProvider } from '.';

jest.mock('core/logger/postEntries');

type Entry = { key: string; custom: Record<string, unknown> };

const posts: Entry[][] = [];

beforeEach(() => {
  posts.length = 0;
  jest.useFakeTimers();
  jest.spyOn(console, 'debug').mockImplementation();
  jest.mocked(postEntries).mockImplementation(async (entries) => {
    posts.push(entries.map((entry) => JSON.parse(entry)));
    return true;
  });
  Object.assign(remoteValues, {
    qelm_logging_new_enabled: true,
    feature_flag_qelm_logging_consumer: true,
    session_context_update_only: false,
  });
});

let dataLayer: ReturnType<typeof useDataLayer>;

function Screen() {
  dataLayer = useDataLayer();
  useEffect(() => dataLayer.emitEvent('app.first', 'screen'), []);
  return null;
}

async function startApp() {
  const store = setupStore();
  render(
    <Provider store={store}>
      <LoggingProvider>
        <AppDataLayerProvider>
          <Screen />
        </AppDataLayerProvider>
      </LoggingProvider>
    </Provider>,
  );
  // Wait for the visitor's id, which loads asynchronously.
  await act(async () => {});
  return store;
}

test('posts the first event of a screen to the log within two seconds', async () => {
  await startApp();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(posts).toHaveLength(1);
  expect(posts[0]?.find(({ key }) => key === 'app.first')?.custom).toMatchObject({
    device: 'Apple iPhone 16 (iPhone17,3)',
    os: 'ios',
    platformScreenDimensions: '393x852',
    usingFirebaseDefaultValues: true,
    authenticated: false,
    partyIDPresent: false,
  });
});

test('events contain the state of the customer and the network', async () => {
  const store = await startApp();
  const lastContext = async () => {
    dataLayer.emitEvent('app.event', 'screen');
    await act(() => jest.advanceTimersByTimeAsync(2000));
    return posts.at(-1)?.at(-1)?.custom;
  };

  store.dispatch(setUser({ actions: [{ name: 'VIEW_BILL' }, { name: '' }] }));
  store.dispatch(setAuth({ tokens: { partyID: '1', profile: { tracking_id: '4711' } } }));
  const mobile = { type: 'cellular', isConnected: true, isInternetReachable: null };
  reportNetworkState({ ...mobile, carrier: 'Orvo' });
  expect(await lastContext()).toMatchObject({
    identityPrimeAuthActions: ['VIEW_BILL'],
    partyIDPresent: true,
    customerTrackingId: '4711',
    platformCarrier: 'Orvo',
    adobeExperienceCloudId: '4711',
  });

  store.dispatch(setAuth({ tokens: null }));
  reportNetworkState({ type: 'wifi', isConnected: true, isInternetReachable: true });
  const context = await lastContext();
  expect(context).toMatchObject({ partyIDPresent: false, customerTrackingId: '4711' });
  expect(context).not.toHaveProperty('platformCarrier');
});

test('never reports a new customer together with data of the previous one', async () => {
  remoteValues.session_context_update_only = true;
  const store = await startApp();
  const tokens = { profile: { tracking_id: 'first' }, airshipUserId: 'push-of-first' };
  store.dispatch(setAuth({ tokens, gsmSessionId: 'session-of-first' }));
  dataLayer.emitSessionContextUpdate('update', 'screen', { vipTier: 'tier-of-first' });
  store.dispatch(clearAuth());
  store.dispatch(setAuth({ tokens: { profile: { tracking_id: 'second' } } }));
  await act(() => jest.advanceTimersByTimeAsync(2000));

  const ofSecond = posts.flat().filter(({ custom }) => custom.customerTrackingId === 'second');
  expect(ofSecond).not.toEqual([]);
  expect(JSON.stringify(ofSecond)).not.toContain('of-first');
});

test('follows the redaction rules and the switch for the log, and does not restart any service', async () => {
  await startApp();
  recorder.clear();
  const send = async () => {
    posts.length = 0;
    dataLayer.emitEvent('app.event', 'screen', { name: 'Kim' });
    await act(() => jest.advanceTimersByTimeAsync(2000));
    return posts.flat().find(({ key }) => key === 'app.event')?.custom.metaData;
  };
  expect(await send()).toBe('{"name":"Kim"}');

  remoteValues.data_layer_redaction_rules = '{ "metaData": { "name": true } }';
  await act(fetchFirebase);
  expect(await send()).toBe('{"name":"REDACTED"}');

  remoteValues.qelm_logging_new_enabled = false;
  await act(fetchFirebase);
  expect(await send()).toBeUndefined();
  // A restart would end the session recording, and close a survey that the customer is filling in.
  expect(['sessionReplay', 'survey'].flatMap((service) => recorder.read(service))).toEqual([]);
});
