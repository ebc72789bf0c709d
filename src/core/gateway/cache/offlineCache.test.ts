import { QueryClient } from '@tanstack/react-query';
import { setupStore } from 'core/store';
import { clearAuth } from 'core/store/authSlice';
import { setUser } from 'core/store/userSlice';
import { noop } from 'helpers/values';
import { changeAppState } from 'platform/appState/memory';
import { storage } from 'platform/storage';
import { stored } from 'platform/storage/memory';
import { persistStore } from 'redux-persist';
import { OFFLINE_CACHE_KEY, persistResponses, restoreResponses } from './offlineCache';

jest.mock('core/logger/postEntries', () => ({ postEntries: jest.fn() }));

const DAY = 24 * 60 * 60 * 1000;
const profile = ['UserProfile'];

function start(signInId?: string) {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const store = setupStore();
  if (signInId) store.dispatch(setUser({ isAuthenticated: true, signInId }));
  return { client, store };
}

let stop = noop;

function visitAsAmara() {
  const visit = start('amara');
  stop = persistResponses(visit.client, visit.store);
  visit.client.setQueryData(profile, { firstName: 'Amara' });
  return visit;
}

async function restoreFor(signInId?: string) {
  const { client, store } = start(signInId);
  await restoreResponses(client, store);
  return client.getQueryData(profile);
}

beforeEach(() => {
  jest.useFakeTimers();
  stored.clear();
});
afterEach(() => stop());

test('keeps the last response after a failed refresh, and stores no password, token or basket', async () => {
  const { client } = visitAsAmara();
  const refused = Object.assign(new Error(), { config: { authorization: 'secret' } });
  client.setQueryData(['WirelessConfigurations', {}], { password: 'secret' });
  client.setQueryData(['FetchBasket'], { salesSession: 'secret' });
  await client.prefetchQuery({ queryKey: profile, queryFn: () => Promise.reject(refused) });
  await jest.advanceTimersByTimeAsync(5000);

  expect(stored.get(OFFLINE_CACHE_KEY)).not.toContain('secret');
  expect(await restoreFor('amara')).toEqual({ firstName: 'Amara' });
});

test('drops the oldest responses if Android could not read them all back', async () => {
  const { client } = visitAsAmara();
  for (const age of [2, 0, 1]) {
    const updatedAt = Date.now() - age * DAY;
    client.setQueryData(['article', age], 'a'.repeat(700_000), { updatedAt });
  }
  await jest.advanceTimersByTimeAsync(5000);

  expect(stored.get(OFFLINE_CACHE_KEY)?.length).toBeLessThan(2_000_000);
  const next = start('amara');
  await restoreResponses(next.client, next.store);
  const restored = next.client.getQueryCache().getAll();
  expect(restored.map(({ queryKey }) => queryKey.join(' ')).sort()).toEqual([
    'UserProfile',
    'article 0',
    'article 1',
  ]);
});

test('restores a response immediately, and refetches it even if it is recent', async () => {
  visitAsAmara();
  await jest.advanceTimersByTimeAsync(5000);
  const { client, store } = start('amara');
  await restoreResponses(client, store);
  expect(client.getQueryData(profile)).toEqual({ firstName: 'Amara' });

  const queryFn = async () => ({ firstName: 'Amara-Jane' });
  await client.prefetchQuery({ queryKey: profile, queryFn, staleTime: Infinity });
  expect(client.getQueryData(profile)).toEqual({ firstName: 'Amara-Jane' });
});

test('restores the responses after a start while the phone was locked', async () => {
  visitAsAmara();
  await jest.advanceTimersByTimeAsync(5000);
  const locked = jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('locked'));
  const { client, store } = start('amara');
  persistStore(store);
  const restored = restoreResponses(client, store);
  await jest.advanceTimersByTimeAsync(500);
  locked.mockRestore();
  await jest.advanceTimersByTimeAsync(500);
  await restored;
  expect(client.getQueryData(profile)).toEqual({ firstName: 'Amara' });
});

test('stores responses five seconds after a change, or when the app goes to the background', () => {
  visitAsAmara();
  jest.advanceTimersByTime(4900);
  expect(stored.size).toBe(0);
  changeAppState(false);
  expect(stored.get(OFFLINE_CACHE_KEY)).toContain('Amara');
});

test('stores nothing after a sign-out', () => {
  visitAsAmara().store.dispatch(clearAuth());
  jest.advanceTimersByTime(5000);
  expect(stored.size).toBe(0);
});

test.each<[string, string | undefined, number, boolean]>([
  ['the same sign-in after a week', 'amara', 7 * DAY, true],
  ['the same sign-in after 30 days', 'amara', 30 * DAY, false],
  ['another sign-in', 'niamh', 0, false],
  ['no customer', undefined, 0, false],
])('whether stored responses are restored for %s', async (_, signInId, away, areKept) => {
  visitAsAmara();
  jest.advanceTimersByTime(5000 + away);

  expect(!!(await restoreFor(signInId))).toBe(areKept);
  expect(stored.has(OFFLINE_CACHE_KEY)).toBe(areKept);
});

test.each(['{}', 'null', '{"owner'])(
  'deletes %s if it is stored instead of responses',
  async (text) => {
    stored.set(OFFLINE_CACHE_KEY, text);
    expect(await restoreFor('amara')).toBeUndefined();
    expect(stored.size).toBe(0);
  },
);
