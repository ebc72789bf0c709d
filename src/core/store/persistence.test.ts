import { changeAppState } from 'platform/appState/memory';
import { encryptedStorage } from 'platform/encryptedStorage';
import { encrypted } from 'platform/encryptedStorage/memory';
import { keychain } from 'platform/keychain';
import { secrets } from 'platform/keychain/memory';
import { storage } from 'platform/storage';
import { stored } from 'platform/storage/memory';
import { persistStore } from 'redux-persist';
import { setIsReduceMotionsEnabled, setLastAppInteractionEnd } from './appStatusSlice';
import { setAuth, setGsmSessionId } from './authSlice';
import { CorvaneUserInteractionKey, actions as corvane } from './corvaneSlice';
import { toggleLabsPreference } from './labsPreferencesSlice';
import { setupStore } from './setupStore';
import { setTandemPossibleState } from './tandemPossibleSlice';
import { setToastConfiguration } from './toastSlice';
import { DismissableNamespace, dismissItem, setUnreadMessagesCount } from './uiSlice';
import { setUser } from './userSlice';
import { setWaitingRoomConfiguration } from './waitingRoomSlice';

jest.mock('core/logger/postEntries', () => ({ postEntries: jest.fn() }));

const oAuth2Tokens = { accessToken: 'access-secret', refreshToken: 'refresh-secret' };
const tokens = { oauth: 'legacy-secret', partyID: '1' };

function startApp() {
  const store = setupStore();
  const persistor = persistStore(store);
  const isRestored = () => persistor.getState().bootstrapped;
  return { store, persistor, isRestored };
}

/** Long enough for everything that does not depend on the device's storage. */
const settle = () => jest.advanceTimersByTimeAsync(100);

beforeEach(() => {
  jest.useFakeTimers();
  for (const place of [stored, secrets, encrypted]) place.clear();
});

test('a restart restores the listed fields and nothing else', async () => {
  const { store: earlier } = startApp();
  await settle();
  const fresh = earlier.getState();
  for (const action of [
    setUser({ isAuthenticated: true }),
    setAuth({ tokens, oAuth2Tokens }),
    setToastConfiguration({ offsetBottom: 100 }),
    corvane.setHubInPortfolio(true),
    corvane.setPrioritisedDevice('aa:bb'),
    corvane.setUserInteraction({ key: CorvaneUserInteractionKey.CHANGED_WIFI_DETAILS }),
    corvane.setUserInteraction({ key: CorvaneUserInteractionKey.UPSELL_ORVO_PROTECT }),
    setTandemPossibleState({ hasPurchasedDeal: true }),
    toggleLabsPreference('native-vendra'),
    setWaitingRoomConfiguration({ storedQueueEndTime: 5 }),
    dismissItem({ namespace: DismissableNamespace.BADGE_NOTIFICATIONS, id: 'vipTab' }),
    setUnreadMessagesCount(3),
    setLastAppInteractionEnd(7),
  ]) {
    earlier.dispatch(action);
  }
  await settle();
  const { user, auth, corvane: wifi, ui, ...others } = earlier.getState();

  const { store } = startApp();
  await settle();

  const { changedWifiDetails: _, ...interactions } = wifi.userInteractions;
  expect(store.getState()).toEqual({
    ...others,
    user,
    auth,
    toast: fresh.toast,
    corvane: { ...wifi, hubInPortfolio: null, userInteractions: interactions },
    ui: { ...ui, livePerson: fresh.ui.livePerson },
  });
  expect(auth.oAuth2Tokens).toEqual(oAuth2Tokens);
});

test('stores no token in unencrypted storage', async () => {
  const { store } = startApp();
  await settle();
  store.dispatch(setAuth({ tokens, oAuth2Tokens }));
  await settle();

  expect([...secrets.values()].join()).toContain('refresh-secret');
  expect([...stored.values()].join()).not.toContain('secret');
});

test('saving keeps the same objects, so that nothing re-renders', async () => {
  const { store, persistor } = startApp();
  await settle();
  const { user, auth, ui } = store.getState();
  persistor.flush();
  await settle();
  expect(store.getState().user).toBe(user);
  expect(store.getState().auth).toBe(auth);
  expect(store.getState().ui).toBe(ui);
});

test('a new response does not write the tokens again, but new tokens are written at once', async () => {
  const { store } = startApp();
  await settle();
  store.dispatch(setAuth({ oAuth2Tokens, gsmSessionId: '1', gsmSessionIdLastUpdated: 120 }));
  await settle();
  const write = jest.spyOn(keychain, 'write');

  store.dispatch(setGsmSessionId({ id: '1', lastUpdated: 150 }));
  await settle();
  expect(write).not.toHaveBeenCalled();
  store.dispatch(setAuth({ oAuth2Tokens: { ...oAuth2Tokens, refreshToken: 'renewed' } }));
  await settle();
  expect([...secrets.values()].join()).toContain('renewed');
});

test('restores the place in the queue, but not the setting for reduced motion', async () => {
  const { store: earlier } = startApp();
  await settle();
  earlier.dispatch(setIsReduceMotionsEnabled(true));
  earlier.dispatch(setWaitingRoomConfiguration({ storedQueueEndTime: 5 }));
  await settle();

  const { store } = startApp();
  store.dispatch(setIsReduceMotionsEnabled(false));
  store.dispatch(setWaitingRoomConfiguration({ storedQueueEndTime: 9 }));
  await settle();

  const { appStatus, waitingRoom } = store.getState();
  expect(appStatus.isReduceMotionsEnabled).toBe(false);
  // Otherwise, a restart would lose the customer's place in the queue.
  expect(waitingRoom.storedQueueEndTime).toBe(5);
});

describe('a customer stays signed in', () => {
  beforeEach(async () => {
    const { store } = startApp();
    await settle();
    store.dispatch(setAuth({ oAuth2Tokens }));
    store.dispatch(setUser({ isAuthenticated: true }));
    await settle();
  });

  const { read } = keychain;

  test.each<[string, () => void, number]>([
    [
      'while the keychain is slow',
      () =>
        jest.spyOn(keychain, 'read').mockImplementationOnce(async (service) => {
          await new Promise((resolve) => setTimeout(resolve, 20_000));
          return read(service);
        }),
      20_000,
    ],
    [
      'while the phone is still locked',
      () => {
        changeAppState(false);
        jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('locked'));
        // The keychain does not always reject.
        jest.spyOn(keychain, 'read').mockResolvedValue(null);
        jest.spyOn(encryptedStorage, 'getItem').mockResolvedValue(null);
        setTimeout(jest.restoreAllMocks, 59_500);
      },
      60_000,
    ],
  ])('waits for the stored tokens %s', async (_, delay, time) => {
    delay();
    const { store, isRestored } = startApp();

    await jest.advanceTimersByTimeAsync(time - 100);
    expect(isRestored()).toBe(false);
    await jest.advanceTimersByTimeAsync(200);
    expect(isRestored()).toBe(true);
    expect(store.getState().auth.oAuth2Tokens).toEqual(oAuth2Tokens);
    expect(store.getState().user.isAuthenticated).toBe(true);
  });
});

test('resets a stored field of the wrong type, and keeps the others', async () => {
  const write = (key: string, fields: object) => {
    const texts = Object.entries(fields).map(([name, value]) => [name, JSON.stringify(value)]);
    stored.set(key, JSON.stringify(Object.fromEntries(texts)));
  };
  write('ui', { dismissedItems: null, storiesSegments: [null], taskLists: {} });
  write('corvane', { prioritisedDeviceLog: null, hubActivationStartTime: 5 });
  write('persist:user', {
    isAuthenticated: true,
    actions: [null],
    additionalPermissions: [null],
    consents: [],
    locale: 7,
  });
  write('persist:appStatus', {
    sourcePointConsentID: 7,
    userAppState: { lastAppInteractionEnd: 5 },
  });
  write('persist:labsPreferences', { 'native-vendra': 'off', 'native-mobile-settings': false });
  secrets.set('keychain:auth', JSON.stringify({ oAuth2Tokens: '{}', profileId: '"a"' }));
  const fresh = setupStore().getState();

  const { store } = startApp();
  await settle();

  expect(store.getState()).toMatchObject({
    ui: fresh.ui,
    corvane: { ...fresh.corvane, hubActivationStartTime: 5 },
    user: { ...fresh.user, isAuthenticated: true },
    appStatus: { ...fresh.appStatus, userAppState: { lastAppInteractionEnd: 5 } },
    labsPreferences: { ...fresh.labsPreferences, 'native-mobile-settings': false },
    auth: { ...fresh.auth, profileId: 'a' },
  });
  expect(store.getState().appStatus.sourcePointConsentID).toBeUndefined();
  expect(store.getState().user.additionalPermissions).toBeUndefined();
});
