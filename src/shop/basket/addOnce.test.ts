import { AxiosError, type AxiosResponse } from 'axios';
import { PENDING_BASKET_ADDITIONS } from 'core/session/userStorageKeys';
import { storage } from 'platform/storage';
import { addOnce, UpdateNotSent } from './addOnce';

const change = {
  basketAction: 'add',
  modifications: [{ reference: 'MOV_COMP', action: 'PROVIDE', contractLength: 'P12M' }],
} as const;

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
const pause = (count: number) => new Promise((resolve) => setTimeout(resolve, count * 1000));

/** A basket to which several windows can add the same product. */
function createBasket() {
  const items: string[] = [];
  const addItem = async () => void items.push('Cinema');
  const steps = {
    isInBasket: async () => items.length > 0,
    async check() {
      await pause(0.5);
      if (items.length > 0) throw new UpdateNotSent('Already added');
    },
  };
  const add = (send = addItem) =>
    addOnce(change, { ...steps, send }).then(
      () => 'added',
      ({ message }) => message,
    );
  return { items, addItem, add };
}

beforeEach(async () => {
  jest.useFakeTimers();
  await storage.removeItem(PENDING_BASKET_ADDITIONS);
});
afterEach(() => jest.useRealTimers());

test('a second window waits while the first checks and sends', async () => {
  const { items, addItem, add } = createBasket();
  const first = add(() => pause(8).then(addItem));
  await seconds(0.1);
  const second = add();
  await seconds(10);
  expect(await Promise.all([first, second])).toEqual(['added', 'Already added']);
  expect(items).toHaveLength(1);
});

test('the reopened app waits for a request that it sent before it was closed', async () => {
  const { items, addItem, add } = createBasket();
  add(async () => {
    pause(8).then(addItem);
    await new Promise(() => {});
  });
  await seconds(1);
  const second = add();
  await seconds(10);
  expect(await second).toBe('Already added');
  expect(items).toHaveLength(1);
});

const stillUpdating = 'We’re still updating your basket. Please try again in a minute.';
const respond = (status: number) =>
  new AxiosError('Failed', undefined, undefined, undefined, { status } as AxiosResponse);

test.each([
  ['no response', new AxiosError('Network Error'), stillUpdating],
  ['a gateway timeout', respond(504), stillUpdating],
  ['an error response', respond(503), 'added'],
  ['a refusal', new Error('The basket was not updated'), 'added'],
])(
  'after %s, the product can be added again once the result is known',
  async (_, failure, next) => {
    const { add } = createBasket();
    add(() => Promise.reject(failure));
    await seconds(1);
    const second = add();
    await seconds(12);
    expect(await second).toBe(next);

    // A lost request must not block the product for good.
    await seconds(60);
    const third = add();
    await seconds(1);
    expect(await third).toBe(next === 'added' ? 'Already added' : 'added');
  },
);
