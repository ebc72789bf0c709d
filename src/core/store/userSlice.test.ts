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

test('keeps the current locale if the new user data has none', () => {
  const store = setupStore();
  store.dispatch(setUser({ locale: 'en-IE' }));
  store.dispatch(setUser({ locale: null }));
  expect(selectUser(store.getState())).toMatchObject({ isRoiCustomer: true, isFirstVisit: false });

  store.dispatch(resetUser());
  expect(selectUser(store.getState())).toMatchObject({ isUKCustomer: true, isFirstVisit: true });
});

test('keeps the same user object if nothing has changed, so that nothing re-renders', () => {
  const store = setupStore();
  const setAction = (name: string) => store.dispatch(setUser({ actions: [{ name }] }));
  setAction('VERIFY_EMAIL');
  const { user } = store.getState();

  setAction('VERIFY_EMAIL');
  expect(store.getState().user).toBe(user);
  setAction('ADD_EMAIL_ADDRESS');
  expect(store.getState().user.actions).toEqual([{ name: 'ADD_EMAIL_ADDRESS' }]);
});

test.each<[string, Parameters<typeof setUser>[0], boolean]>([
  ['a UK customer', { locale: 'en-GB' }, true],
  ['an Irish customer', { locale: 'en-IE' }, false],
  [
    'an Irish customer with the permission',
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

test('a consent that was never given counts as refused, except that for analytics', () => {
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

test('the basket must be refetched once its session has expired, even if the store has not changed', () => {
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
