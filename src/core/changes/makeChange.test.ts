import { onlineManager } from '@tanstack/react-query';
import { AxiosError, type AxiosResponse } from 'axios';
import { endSignIn, getSignInSignal } from 'core/session/currentSignIn';
import { SENT_CHANGES } from 'core/session/userStorageKeys';
import { LONGEST_AFTERMATH } from 'helpers/timeLimits';
import { storage } from 'platform/storage';
import { type Change, findLostChange, makeChange } from './makeChange';
import { readChange, storeChange } from './storedChanges';

const name = 'basket Cinema';

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
const pause = (count: number) => new Promise((resolve) => setTimeout(resolve, count * 1000));
const respond = (status: number) =>
  new AxiosError('Failed', undefined, undefined, undefined, { status } as AxiosResponse);
const connectionLost = new AxiosError('Network Error');

/** A basket to which the same product can be added several times. */
function createBasket(details: Partial<Change<string, string>> = {}) {
  const items: string[] = [];
  const onCheck = jest.fn();
  const change: Change<string, string> = {
    name,
    isOnce: true,
    async prepare(item) {
      await pause(0.5);
      return items.includes(item) ? undefined : item;
    },
    send: async (item) => void items.push(item),
    isMade: async (item) => items.includes(item),
    ...details,
  };
  const add = (item = 'Cinema', given: Partial<typeof change> = {}) =>
    makeChange({ ...change, ...given }, item, onCheck).then(
      () => 'added',
      (failure) => (failure.name === 'ResultUnknown' ? failure.name : failure.message),
    );
  return { items, change, add, onCheck };
}

/** Leaves a change in flight, as a window does that is closed before the response. */
const closeWindowWhileSending = (sent: string) =>
  storeChange(name, { sent, press: `["${sent}"]`, openUntil: Date.now() + 20_000 });

beforeEach(async () => {
  jest.useFakeTimers();
  await storage.removeItem(SENT_CHANGES);
});
afterEach(() => {
  onlineManager.setOnline(true);
  jest.useRealTimers();
});

test('a slow connection does not prevent further changes after a lost response', async () => {
  const { items, add } = createBasket({
    isMade: (item) => pause(7).then(() => items.includes(item)),
  });
  const lost = { send: (item: string) => Promise.reject(items.push(item) && connectionLost) };
  const first = add('Cinema', lost);
  await seconds(30);
  expect(await first).toBe('ResultUnknown');

  const second = add('Sports');
  await seconds(10);
  expect(await second).toBe('added');
  expect(items).toEqual(['Cinema', 'Sports']);
});

test('a second window waits until the first has the result, and sends nothing again', async () => {
  const { items, add } = createBasket();
  const slow = { send: (item: string) => pause(8).then(() => items.push(item)) };
  const presses = [add('Cinema', slow), add('Cinema', slow)];
  await seconds(10);
  expect(await Promise.all(presses)).toEqual(['added', 'added']);
  expect(items).toEqual(['Cinema']);
  expect(await readChange(name)).toBeUndefined();
});

test.each([
  ['after a lost response', connectionLost, 0],
  ['late, after a lost connection', connectionLost, 12],
  ['late, after a gateway timeout', respond(504), 12],
  ['late, after the gateway lost the response', respond(502), 12],
])('a change that is made %s succeeds', async (_, failure, delay) => {
  const { items, add, onCheck } = createBasket();
  const added = add('Cinema', {
    async send(item) {
      pause(delay).then(() => items.push(item));
      throw failure;
    },
  });
  await seconds(delay + 4);
  expect(await added).toBe('added');
  expect(onCheck).toHaveBeenCalled();
  expect(items).toEqual(['Cinema']);
  expect(await readChange(name)).toBeUndefined();
});

test.each<[string, Error, number, string]>([
  [
    'a lost connection, once the operator can no longer make it',
    connectionLost,
    17,
    'Network Error',
  ],
  ['a refusal, at once', new Error('Refused'), 1, 'Refused'],
  ['an error response, at once', respond(503), 1, 'Failed'],
])('a change that was not made fails after %s', async (_, failure, wait, message) => {
  const { items, add } = createBasket();
  const first = add('Cinema', { send: () => Promise.reject(failure) });
  await seconds(wait);
  expect(await first).toBe(message);

  const second = add();
  await seconds(1);
  expect(await second).toBe('added');
  expect(items).toEqual(['Cinema']);
});

test('a lost change fails in time even if the clock is set back', async () => {
  const { add } = createBasket();
  const added = add('Cinema', { send: () => Promise.reject(connectionLost) });
  await seconds(3);
  jest.setSystemTime(Date.now() - 3_600_000);
  await seconds(LONGEST_AFTERMATH / 1000);
  expect(await Promise.race([added, 'still checking'])).toBe('Network Error');
});

test('data that cannot be read proves nothing, and the next press finds out the result', async () => {
  const { items, add } = createBasket();
  const prepare = async (item: string) => {
    if (items.includes(item)) throw new Error('Already taken');
    return item;
  };
  const isMade = () => Promise.reject(new Error('No connection'));
  const send = (item: string) => Promise.reject(items.push(item) && connectionLost);
  const first = add('Cinema', { prepare, isMade, send });
  await seconds(LONGEST_AFTERMATH / 1000 + 2);
  expect(await first).toBe('ResultUnknown');

  expect(await add('Cinema', { prepare, isMade })).toBe('ResultUnknown');
  expect(await add('Cinema', { prepare })).toBe('added');
  expect(items).toEqual(['Cinema']);
});

test.each([
  ['does not respond', () => Promise.reject(new Error('No hub'))],
  ['still has the old data', async () => false],
])('waits for a restarting hub that %s', async (_, askRestartingHub) => {
  const { items, add } = createBasket({ isOnce: false, patience: 60_000 });
  const startedAt = Date.now();
  const changed = add('Password', {
    async isMade(item) {
      return Date.now() - startedAt < 40_000 ? askRestartingHub() : items.includes(item);
    },
    async send(item) {
      items.push(item);
      throw connectionLost;
    },
  });
  await seconds(42);
  expect(await changed).toBe('added');
});

test('a hub that still has the old data long after a restart proves nothing', async () => {
  const { add } = createBasket({ isOnce: false, patience: 60_000 });
  const changed = add('Password', { send: () => Promise.reject(connectionLost) });
  await seconds(LONGEST_AFTERMATH / 1000 + 62);
  expect(await changed).toBe('ResultUnknown');
});

test.each([
  ['succeeds with the same change', 'Cinema', 'added', ['Cinema']],
  ['then makes another change', 'Sports', 'added', ['Cinema', 'Sports']],
])(
  'after a restart, a press waits for the change in flight, and %s',
  async (_, item, result, all) => {
    const { items, add } = createBasket();
    await closeWindowWhileSending('Cinema');
    pause(8).then(() => items.push('Cinema'));
    // The operator would add the same product twice.
    const pressed = add(item, { prepare: async () => item });
    await seconds(7);
    expect(items).toEqual([]);
    await seconds(4);
    expect(await pressed).toBe(result);
    expect(items).toEqual(all);
  },
);

test('finds a change whose response never reached this window', async () => {
  const { items, change } = createBasket();
  expect(await findLostChange(change)).toBeUndefined();
  await closeWindowWhileSending('Cinema');
  pause(3).then(() => items.push('Cinema'));
  const lost = findLostChange(change);
  await seconds(5);
  expect(await lost).toMatchObject({ sent: 'Cinema' });
  expect(await findLostChange(change)).toBeUndefined();
});

test('reports nothing about a change from weeks ago, which may have been made on another phone', async () => {
  const { items, change } = createBasket();
  await closeWindowWhileSending('Cinema');
  items.push('Cinema');
  jest.setSystemTime(Date.now() + 20 * 24 * 3_600_000);
  expect(await findLostChange(change)).toBeUndefined();
});

test('a form that is opened during a change finds out the result when it arrives', async () => {
  const { change, add } = createBasket();
  add('Cinema', { send: (item) => pause(8).then(() => change.send(item)) });
  await seconds(2);
  const found = findLostChange(change);
  await seconds(8);
  expect(await found).toMatchObject({ sent: 'Cinema' });
});

test('sends nothing while offline', async () => {
  const { items, add } = createBasket();
  onlineManager.setOnline(false);
  const pressed = add();
  await seconds(1);
  expect(await pressed).toBe('The device is offline');
  expect(items).toEqual([]);
});

test('a sign-out ends the change, and keeps what the next customer has sent', async () => {
  const { items, add } = createBasket();
  const waiting = add('Cinema', { send: () => Promise.reject(connectionLost) });
  await seconds(2);
  endSignIn();
  await closeWindowWhileSending('Sports');
  await seconds(5);
  expect(await waiting).toBe('The customer has signed out');
  expect(await readChange(name)).toMatchObject({ sent: 'Sports' });
  expect(items).toEqual([]);
});

test('a response that is lost after the sign-out leaves nothing for the next customer', async () => {
  const { add, onCheck } = createBasket();
  const waiting = add('Cinema', {
    send: () => pause(3).then(() => Promise.reject(connectionLost)),
  });
  await seconds(2);
  endSignIn();
  await storage.removeItem(SENT_CHANGES);
  await seconds(5);
  expect(await waiting).toBe('The customer has signed out');
  expect(await readChange(name)).toBeUndefined();
  expect(onCheck).not.toHaveBeenCalled();
});

test('a sign-out does not look like a failure if it cancels the queries of a change', async () => {
  const { add } = createBasket();
  const prepare = () =>
    new Promise<never>((_, reject) => {
      getSignInSignal().addEventListener('abort', () => reject(new Error('Cancelled')));
    });
  const waiting = add('Cinema', { prepare });
  await seconds(1);
  endSignIn();
  expect(await waiting).toBe('The customer has signed out');
});
