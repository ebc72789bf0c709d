import { logMessages } from 'config/copy/logMessages';
import { type DataLayer, noopDataLayer } from 'core/dataLayer/useDataLayer';
import { OFFLINE_CACHE_KEY } from 'core/gateway/cache/offlineCache';
import { createGatewayRequest } from 'core/gateway/createGatewayRequest';
import { logoutOnNoAuth } from 'core/gateway/logoutOnNoAuth';
import { noopLogger } from 'core/logger/useLogger';
import { offerSignIn } from 'core/session/endedSession';
import { addTask } from 'core/session/openTasks';
import {
  DISMISSED_PARTY_ID_ACCOUNT_LINKING_FLOW,
  SENT_CHANGES,
} from 'core/session/userStorageKeys';
import { setupStore } from 'core/store';
import { setAuth } from 'core/store/authSlice';
import { CorvaneUserInteractionKey, actions as corvane } from 'core/store/corvaneSlice';
import { setTandemPossibleState } from 'core/store/tandemPossibleSlice';
import { noop } from 'helpers/values';
import { shownAlerts } from 'platform/alert/memory';
import { analytics } from 'platform/analytics';
import { cookies } from 'platform/cookies';
import { jar } from 'platform/cookies/memory';
import { downloads, savedDownloads } from 'platform/downloads/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import { visitor } from 'platform/signIn/memory';
import { storage, stored } from 'platform/storage/memory';
import { createStandIn } from '../../../stand-in/createStandIn';
import type { Fault } from '../../../stand-in/faults';
import { mockFetch } from '../../../stand-in/mockFetch';
import { createSession } from './createSession';

function start(finishSave = async () => {}) {
  const standIn = createStandIn();
  const addresses = mockFetch(standIn);
  const store = setupStore();
  const events: string[] = [];
  const emitEvent: DataLayer['emitEvent'] = (action, location, details) =>
    events.push(JSON.stringify({ action, location, ...details }));
  const queryClient = { clear: jest.fn() };
  /** What is in the store and in storage each time that the store is saved. */
  const saves: { auth: unknown; keys: string[] }[] = [];
  const cleanUps = { resetPushContact: jest.fn(), cleanUpPush: jest.fn(), logOutOfChat: jest.fn() };
  const session = createSession({
    store,
    save() {
      saves.push({ auth: store.getState().auth, keys: [...stored.keys()] });
      return finishSave();
    },
    getServices: () => ({
      dataLayer: { ...noopDataLayer, emitEvent },
      queryClient,
      ...cleanUps,
      analytics: { trackLogin: noop, trackLogout: noop, trackError: noop },
    }),
  });
  const count = (path: string) => addresses.filter((address) => address.endsWith(path)).length;
  return {
    standIn,
    store,
    session,
    events,
    queryClient,
    saves,
    cleanUps,
    count,
    readAuth: () => store.getState().auth,
  };
}

const query = 'query Roles { me { userRoles } }';

test('signs a customer in, refreshes their tokens, and deletes their data at sign-out', async () => {
  const { session, store, readAuth, saves, events, queryClient, count } = start();
  await session.login();
  const first = readAuth().oAuth2Tokens;
  expect(saves.at(-1)?.auth).toEqual(readAuth());
  expect(store.getState().user).toMatchObject({ isAuthenticated: true, locale: 'en-GB' });
  expect(readAuth().tokens).toMatchObject({ partyID: 'party-amara' });

  const renewed = await session.refresh();
  expect(renewed?.accessToken).not.toBe(first?.accessToken);
  expect(readAuth().oAuth2Tokens).toEqual(renewed);
  expect(saves.at(-1)?.auth).toEqual(readAuth());
  expect(jar.get('__Secure-orvoCEsidat02')?.value).toBe(renewed?.accessToken);
  await downloads.save({ url: 'https://www.orvo.example/bill', name: 'bill.pdf' });
  for (const key of [SENT_CHANGES, OFFLINE_CACHE_KEY, DISMISSED_PARTY_ID_ACCOUNT_LINKING_FLOW]) {
    await storage.setItem(key, '{}');
  }

  saves.length = 0;
  await session.logout();
  expect(store.getState().user.isAuthenticated).toBe(false);
  expect(readAuth()).toEqual({
    tokens: null,
    oAuth2Tokens: null,
    profileId: null,
    revocationFailedOAuth2Tokens: [],
  });
  expect(saves.at(-1)?.auth).toEqual(readAuth());
  expect(jar.size).toBe(0);
  expect(savedDownloads).toEqual([]);
  expect([...stored.keys()]).toEqual([]);
  // If storage is full, the sign-out can only be saved once the responses are deleted.
  expect(saves[0]).toMatchObject({ auth: { oAuth2Tokens: null } });
  expect(saves[0]?.keys).not.toContain(OFFLINE_CACHE_KEY);
  expect(queryClient.clear).toHaveBeenCalled();
  expect(count('/revoke')).toBe(1);

  for (const token of [first?.accessToken, first?.refreshToken, renewed?.refreshToken]) {
    expect(events.join()).not.toContain(token);
  }
});

test('keeps a hub’s activation and a purchase for the same customer only', async () => {
  const { session, store } = start();
  const key = CorvaneUserInteractionKey.UPSELL_ORVO_PROTECT;
  const signInAs = async (customer: string) => {
    await session.logout();
    visitor.customer = customer;
    await session.login();
    const { corvane: wifi, tandemPossible } = store.getState();
    return {
      isWaiting: wifi.hubActivationStartTime !== null,
      isOfferDue: wifi.userInteractions[key],
      ...tandemPossible,
    };
  };
  await signInAs('isla');
  store.dispatch(corvane.startActivationTimer());
  store.dispatch(corvane.setUserInteraction({ key }));
  store.dispatch(setTandemPossibleState({ hasPurchasedDeal: true }));

  const kept = { isWaiting: true, isOfferDue: true, hasPurchasedDeal: true };
  expect(await signInAs('isla')).toEqual(kept);
  const reset = { isWaiting: false, isOfferDue: false, hasPurchasedDeal: false };
  expect(await signInAs('niamh')).toEqual(reset);
  visitor.customer = 'amara';
});

test('signs in although deleting the cookies and saving the store never end', async () => {
  const clear = jest.spyOn(cookies, 'clear').mockReturnValueOnce(new Promise(noop));
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  const { session, store } = start(() => new Promise(noop));
  const signingIn = session.login();
  while (clear.mock.calls.length === 0) await new Promise(setImmediate);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  await signingIn;
  expect(store.getState().user.isAuthenticated).toBe(true);
});

test('keeps the new tokens if a cookie cannot be written', async () => {
  const { session, readAuth } = start();
  await session.login();
  jest.spyOn(cookies, 'set').mockRejectedValueOnce(new Error('No room'));
  const renewed = await session.refresh();
  expect(renewed?.accessToken).toBeDefined();
  expect(readAuth().oAuth2Tokens).toEqual(renewed);
});

test('keeps the old ID and refresh tokens if the provider sends no new ones', async () => {
  const { session, standIn, readAuth } = start();
  await session.login();
  const { idToken, refreshToken } = readAuth().oAuth2Tokens ?? {};
  const body = { access_token: 'new' };
  standIn.faults.set('identity', { status: 200, body, when: 'grant_type=refresh_token' });
  const renewed = await session.refresh();
  expect(renewed).toMatchObject({ accessToken: 'new', idToken, refreshToken });
  expect(readAuth().oAuth2Tokens).toEqual(renewed);
});

test('refreshes an expired token once for three queries, and retries all three', async () => {
  const { session, standIn, store, count } = start();
  await session.login();
  standIn.sessions.expireAccessTokens();
  const before = count('/graphql');

  const { dispatch } = store;
  const options = {
    query,
    ...store.getState(),
    dispatch,
    logger: noopLogger,
    refresh: session.refresh,
  };
  const responses = await Promise.all([1, 2, 3].map(() => createGatewayRequest(options)()));

  expect(responses).toEqual(Array(3).fill({ me: { userRoles: ['customer'] } }));
  expect(count('/graphql') - before).toBe(6);
  expect(count('/token')).toBe(2);
  expect(store.getState().user.isAuthenticated).toBe(true);
});

test.each([
  ['with the status 401, signs out and explains it once', 401, 1],
  ['with the status 200, stays signed in', 200, 0],
])('if the gateway rejects three queries %s', async (_, status, signOuts) => {
  const { session, standIn, store } = start();
  await session.login();
  const rejection = {
    message: logMessages.vantor.unauthenticatedError,
    cause: { errorCodes: [401] },
  };
  standIn.faults.set('gateway', { status, body: { errors: [rejection] } });
  standIn.faults.set('identity', { drop: true });
  shownAlerts.length = 0;

  const options = {
    query,
    ...store.getState(),
    dispatch: store.dispatch,
    logger: noopLogger,
    refresh: session.refresh,
    errorCallback: (failure: unknown) => logoutOnNoAuth(failure, session.logout),
  };
  await Promise.allSettled([1, 2, 3].map(() => createGatewayRequest(options)()));
  expect(store.getState().user.isAuthenticated).toBe(signOuts === 0);
  expect(shownAlerts).toHaveLength(signOuts);
});

test('retries a query with the stored token if that has been refreshed in the meantime', async () => {
  const { session, standIn, store, count } = start();
  await session.login();
  const { dispatch } = store;
  const request = createGatewayRequest({
    query,
    ...store.getState(),
    dispatch,
    refresh: session.refresh,
  });
  standIn.sessions.expireAccessTokens();
  await session.refresh();

  expect(await request()).toEqual({ me: { userRoles: ['customer'] } });
  expect(count('/token')).toBe(2);
});

test.each<[string, string, Fault]>([
  ['the app services fail', 'services', { status: 500 }],
  ['the app services do not respond', 'services', { delay: 100_000 }],
  ['the gateway fails', 'gateway', { status: 500 }],
])('if %s, the sign-in fails and its tokens are revoked', async (_, service, fault) => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  const { session, standIn, store } = start();
  const issue = jest.spyOn(standIn.sessions, 'issue');
  standIn.faults.set(service, fault);

  const signingIn = session.login();
  while (issue.mock.calls.length === 0) await new Promise(setImmediate);
  await jest.advanceTimersByTimeAsync(31_000);
  jest.useRealTimers();
  await signingIn;

  expect(store.getState().user.isAuthenticated).toBe(false);
  expect(standIn.sessions.find(issue.mock.results[0]?.value.accessToken)).toBeUndefined();
});

test('signs out on the device without waiting for the provider', async () => {
  const { session, store, readAuth, events } = start();
  await session.login();
  const refreshToken = readAuth().oAuth2Tokens?.refreshToken;

  const signingOut = session.logout();
  expect(store.getState().user.isAuthenticated).toBe(false);
  expect(readAuth().revocationFailedOAuth2Tokens).toEqual([refreshToken]);

  await signingOut;
  expect(events.slice(-2).map((event) => JSON.parse(event).message)).toEqual([
    'Token revoked',
    'Success',
  ]);
});

test('revokes the tokens of a refresh that ends after the sign-out', async () => {
  const { session, standIn, readAuth } = start();
  await session.login();
  const renew = jest.spyOn(standIn.sessions, 'renew');
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    if (renew.mock.calls.length > 0) await new Promise((resolve) => setTimeout(resolve, 50));
    return response;
  };

  const refreshing = session.refresh();
  while (renew.mock.calls.length === 0) await Promise.resolve();
  await session.logout();

  expect(await refreshing).toBeUndefined();
  expect(readAuth().oAuth2Tokens).toBeNull();
  const late = renew.mock.results[0]?.value;
  expect(standIn.sessions.find(late.accessToken)).toBeUndefined();
});

test('shares a pending refresh or sign-out until the next customer signs in', async () => {
  const { session, store, readAuth, cleanUps } = start();
  cleanUps.cleanUpPush.mockReturnValueOnce(new Promise(() => {}));
  await session.login();

  const refreshing = session.refresh();
  const signingOut = session.logout();
  expect(session.refresh()).toBe(refreshing);
  while (store.getState().user.isAuthenticated) await new Promise(setImmediate);
  expect(session.logout()).toBe(signingOut);

  await session.login();
  await session.logout();
  expect(readAuth().oAuth2Tokens).toBeNull();
});

test('two simultaneous sign-ins show one page', async () => {
  const { session, standIn, store } = start();
  const issue = jest.spyOn(standIn.sessions, 'issue');
  await Promise.all([session.login(), session.login()]);
  expect(issue).toHaveBeenCalledTimes(1);
  expect(store.getState().user.isAuthenticated).toBe(true);
});

test('signs in without the analytics id if that is not available in time', async () => {
  remoteValues.feature_flag_send_adobe_mc_to_oauth_login = true;
  jest.spyOn(analytics, 'getUrlVariables').mockReturnValueOnce(new Promise(() => {}));
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  const { session, store } = start();
  const signingIn = session.login();
  await jest.advanceTimersByTimeAsync(2000);
  jest.useRealTimers();
  await signingIn;
  expect(store.getState().user.isAuthenticated).toBe(true);
});

test('if the refresh token is rejected, offers a new sign-in once a day and whenever one is needed', async () => {
  const { session, standIn, store } = start();
  const isSignedIn = () => store.getState().user.isAuthenticated;
  const choose = (answer: string) =>
    shownAlerts
      .at(-1)
      ?.buttons?.find(({ text }) => text === answer)
      ?.onPress?.();
  const countAlerts = async () => {
    await expect(session.refresh()).rejects.toMatchObject({ code: 'token_refresh_failed' });
    return shownAlerts.length;
  };
  await session.login();
  expect(offerSignIn()).toBe(false);
  standIn.sessions.clear();
  shownAlerts.length = 0;

  const closeForm = addTask(() => true);
  expect(await countAlerts()).toBe(0);
  closeForm();
  expect(await countAlerts()).toBe(1);
  expect(await countAlerts()).toBe(1);
  choose('Not now');
  expect(await countAlerts()).toBe(1);
  expect(offerSignIn()).toBe(true);
  expect(shownAlerts).toHaveLength(2);
  choose('Not now');

  // A day on which the clocks go back has 25 hours.
  const tomorrow = Date.now() + 25 * 3_600_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
  expect(await countAlerts()).toBe(3);
  clock.mockRestore();
  await choose('Sign in');
  expect(isSignedIn()).toBe(false);

  // With this setting, the sign-out does not wait for the customer's answer.
  remoteValues.feature_flag_auto_logout_on_refresh_token_rotation_failure = true;
  await session.login();
  standIn.sessions.clear();
  expect(await session.refresh()).toBeUndefined();
  expect([isSignedIn(), shownAlerts.length]).toEqual([false, 4]);
  await choose('Sign in');
  expect(isSignedIn()).toBe(true);
});

test('signs out even if the provider or one of the steps fails', async () => {
  const { session, standIn, readAuth, events, queryClient, cleanUps } = start();
  await session.login();
  const refreshToken = readAuth().oAuth2Tokens?.refreshToken;
  standIn.faults.set('identity', { status: 503 });
  queryClient.clear.mockImplementation(() => {
    throw new Error('Out of order');
  });

  await session.logout();
  expect(readAuth()).toMatchObject({
    oAuth2Tokens: null,
    revocationFailedOAuth2Tokens: [refreshToken],
  });
  expect(cleanUps.cleanUpPush).toHaveBeenCalledTimes(1);
  // These steps also ran before the sign-in above.
  expect(cleanUps.resetPushContact).toHaveBeenCalledTimes(2);
  expect(cleanUps.logOutOfChat).toHaveBeenCalledTimes(2);
  expect(events.at(-1)).toContain('Out of order');
});

test('refreshes only tokens that expire within 35 minutes', async () => {
  const { session, store, count } = start();
  await session.login();
  const expireIn = (minutes: number) => {
    const accessTokenExpirationDate = new Date(Date.now() + minutes * 60_000).toISOString();
    const { oAuth2Tokens } = store.getState().auth;
    if (oAuth2Tokens) {
      store.dispatch(setAuth({ oAuth2Tokens: { ...oAuth2Tokens, accessTokenExpirationDate } }));
    }
  };

  expireIn(36);
  expect(await session.refreshIfCloseToExpiry()).toBeUndefined();
  expireIn(34);
  expect(await session.refreshIfCloseToExpiry()).toBeDefined();
  expect(count('/token')).toBe(2);
});
