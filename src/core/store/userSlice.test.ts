import { VIEW_BILL } from 'helpers/permissions';
import { setupStore } from './setupStore';
import {
  resetUser,
  selectShouldFetchBasket,
  selectUser,
  selectUserConsents,
  selectUserPermissions,
  setQuoteCreatedForSessionContext,
  setUser,
  updateConsent,
  updateSessionContexts,
} from './userSlice';

test('a user without a locale of their own keeps the one that holds', () => {
  const store = setupStore();
  store.dispatch(setUser({ locale: 'en-IE' }));
  store.dispatch(setUser({ locale: null }));
  expect(selectUser(store.getState())).toMatchObject({ isRoiCustomer: true, isFirstVisit: false });

  store.dispatch(resetUser());
  expect(selectUser(store.getState())).toMatchObject({ isUKCustomer: true, isFirstVisit: true });
});

test('what is known already leaves the user as it is, so nothing is drawn again', () => {
  const store = setupStore();
  const tell = (name: string) => store.dispatch(setUser({ actions: [{ name }] }));
  tell('VERIFY_EMAIL');
  const { user } = store.getState();

  tell('VERIFY_EMAIL');
  expect(store.getState().user).toBe(user);
  tell('ADD_EMAIL_ADDRESS');
  expect(store.getState().user.actions).toEqual([{ name: 'ADD_EMAIL_ADDRESS' }]);
});

test.each<[string, Parameters<typeof setUser>[0], boolean]>([
  ['a UK customer', { locale: 'en-GB' }, true],
  ['an Irish customer', { locale: 'en-IE' }, false],
  [
    'an Irish customer who is allowed to',
    { locale: 'en-IE', additionalPermissions: [{ id: VIEW_BILL, authorised: true }] },
    true,
  ],
])('whether %s can view bills', (_, user, canViewBill) => {
  const store = setupStore();
  store.dispatch(setUser(user));
  expect(selectUserPermissions(store.getState())).toEqual({
    canViewBill,
    canRollStashpot: user.locale === 'en-GB',
  });
});

test('consents that were never given count as refused, that of analytics as open', () => {
  const store = setupStore();
  store.dispatch(setUser({ consents: {} }));
  const { adobeAnalyticsConsent, ...others } = selectUserConsents(store.getState());
  expect(adobeAnalyticsConsent).toBeNull();
  expect(new Set(Object.values(others))).toEqual(new Set([false]));

  const before = selectUserConsents(store.getState());
  store.dispatch(setUser({ consents: {} }));
  expect(selectUserConsents(store.getState())).toBe(before);

  store.dispatch(updateConsent({ 'adobe-analytics': false, 'x-and-r': true }));
  expect(selectUserConsents(store.getState())).toMatchObject({
    adobeAnalyticsConsent: false,
    xAndRConsent: true,
  });
});

test('the basket is fetched once its session has ended, without a change in the store', () => {
  jest.useFakeTimers({ now: 1_000_000_000 });
  const store = setupStore();
  store.dispatch(updateSessionContexts({ 'my-orvo-tv': {} }));
  store.dispatch(setQuoteCreatedForSessionContext('my-orvo-tv'));
  expect(selectShouldFetchBasket(store.getState())).toBe(false);

  const auth = { ...store.getState().auth, gsmSessionId: 'S', gsmSessionIdLastUpdated: 1_000_000 };
  const state = { ...store.getState(), auth };
  expect(selectShouldFetchBasket(state)).toBe(false);
  jest.advanceTimersByTime(30 * 60_000 + 1000);
  expect(selectShouldFetchBasket(state)).toBe(true);
});
