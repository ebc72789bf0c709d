import { AxiosError, type AxiosResponse } from 'axios';
import { incrementSignInNumber } from 'core/session/signInNumber';
import { SENT_CHANGES } from 'core/session/userStorageKeys';
import { storage } from 'platform/storage';
import { findLostChange, makeOnce } from './makeOnce';
import { readChange, storeChange } from './sentChanges';

const name = 'basket Cinema';

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
const pause = (count: number) => new Promise((resolve) => setTimeout(resolve, count * 1000));
const respond = (status: number) =>
  new AxiosError('Failed', undefined, undefined, undefined, { status } as AxiosResponse);
const connectionLost = new AxiosError('Network Error');

/** A basket to which the same product can be added several times. */
function createBasket() {
  const items: string[] = [];
  const addItem = async (item = 'Cinema') => void items.push(item);
  const isMade = async (item: string) => items.includes(item);
  async function check() {
    await pause(0.5);
    if (items.length > 0) throw new Error('Already added');
  }
  const add = (send: () => Promise<unknown> = () => addItem()) =>
    makeOnce({ name, details: 'Cinema', isMade, check, send }).then(
      () => 'added',
      ({ message }) => message,
    );
  return { items, addItem, isMade, add };
}

/** Leaves a request in flight, as a window does that is closed before the response. */
const closeWindowWhileSending = (details = 'Cinema') =>
  storeChange(name, { details, sentAt: Date.now() });

beforeEach(async () => {
  jest.useFakeTimers();
  await storage.removeItem(SENT_CHANGES);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['checks', 0.1, 'Already added'],
  ['sends', 1, 'added'],
])('a second window waits while the first %s', async (_, delay, result) => {
  const { items, addItem, add } = createBasket();
  const first = add(() => pause(8).then(() => addItem()));
  await seconds(delay);
  const second = add();
  await seconds(10);
  expect(await Promise.all([first, second])).toEqual(['added', result]);
  expect(items).toHaveLength(1);
});

test.each([
  ['the same change', 'Cinema', 'added'],
  ['another change', 'Sports', 'Already added'],
])('the reopened app waits for %s that it sent before it was closed', async (_, sent, result) => {
  const { items, addItem, add } = createBasket();
  await closeWindowWhileSending(sent);
  pause(8).then(() => addItem(sent));
  const second = add();
  await seconds(7);
  expect(items).toEqual([]);
  await seconds(3);
  expect(await second).toBe(result);
  expect(items).toEqual([sent]);
});

test('a request that never arrived blocks the change only while it may be in flight', async () => {
  const { add } = createBasket();
  await closeWindowWhileSending();
  const early = add();
  await seconds(12);
  expect(await early).toMatch('may still be in flight');

  await seconds(50);
  const late = add();
  await seconds(1);
  expect(await late).toBe('added');
});

test.each([
  ['no response', connectionLost, 5],
  ['a gateway timeout', respond(504), 5],
  ['an error response', respond(503), 1],
  ['a refusal', new Error('The basket was not updated'), 1],
])('after %s, the next try is sent once the first has failed', async (_, failure, wait) => {
  const { items, add } = createBasket();
  const first = add(() => Promise.reject(failure));
  await seconds(1);
  expect(await first).toBe(failure.message);
  const second = add();
  await seconds(wait + 1);
  expect(await second).toBe('added');
  expect(items).toHaveLength(1);
});

test.each([connectionLost, respond(504)])(
  'a change succeeds if only its response is lost (%#)',
  async (failure) => {
    const { items, addItem, add } = createBasket();
    const added = add(() => addItem().then(() => Promise.reject(failure)));
    await seconds(1);
    expect(await added).toBe('added');
    expect(items).toHaveLength(1);
    expect(await readChange(name)).toBeUndefined();
  },
);

test('nothing is sent again while the data that shows the result cannot be fetched', async () => {
  const send = jest.fn((): Promise<void> => Promise.reject(connectionLost));
  const isMade = () => Promise.reject(new Error('Offline'));
  const change = { name, details: 'Cinema', isMade, check: async () => {}, send };
  await expect(makeOnce(change)).rejects.toThrow('Network Error');
  await seconds(60);
  await expect(makeOnce(change)).rejects.toThrow('Offline');
  expect(send).toHaveBeenCalledTimes(1);
});

test('a response that arrives after a sign-out keeps what the next customer has sent', async () => {
  const { add } = createBasket();
  const first = add(() => pause(2));
  await seconds(1);
  incrementSignInNumber();
  await closeWindowWhileSending('Sports');
  await seconds(2);
  await first;
  expect(await readChange(name)).toMatchObject({ details: 'Sports' });
});

test('finds a change whose response was lost', async () => {
  const { addItem, isMade } = createBasket();
  const evidence = { name, isMade };
  expect(await findLostChange(evidence)).toBeUndefined();

  await closeWindowWhileSending();
  pause(3).then(() => addItem());
  const lost = findLostChange(evidence);
  await seconds(5);
  expect(await lost).toBe('Cinema');
  expect(await findLostChange(evidence)).toBeUndefined();
});
