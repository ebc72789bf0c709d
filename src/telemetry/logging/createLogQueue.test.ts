import type { LogItem } from 'core/logger/useLogger';
import { buildSettings } from 'platform/buildSettings';
import { remoteValues } from 'platform/remoteConfig/memory';
import { createLogQueue } from './createLogQueue';

type Batch = { key: string; message: string; custom: object }[];

const pendingResponses: (() => void)[] = [];
const batches: Batch[] = [];

/** Keeps each request pending until the test calls `respond`. */
const holdPosts = (status: number) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation((_, request) => {
    batches.push(JSON.parse(String(request?.body)));
    return new Promise((resolve) => {
      pendingResponses.push(() => resolve(new Response(null, { status })));
    });
  });

async function respond() {
  pendingResponses.shift()?.();
  await new Promise(setImmediate);
}

const messages = () => batches.at(-1)?.map(({ message }) => message);

let consoleError: jest.SpyInstance;
beforeEach(() => {
  pendingResponses.length = batches.length = 0;
  remoteValues.qelm_logging_new_enabled = true;
  consoleError = jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('puts a rejected batch back behind newer entries', async () => {
  holdPosts(503);
  buildSettings.QELM_LOGGER_API_TOKEN = 's3cret';
  const queue = createLogQueue();
  for (const message of ['1', '2', '3']) queue.info(message);
  queue.forceFlush();
  queue.info('4');
  queue.info('5');
  await respond();
  queue.forceFlush();
  expect(messages()).toEqual(['4', '5', '1', '2', '3']);
  expect(consoleError).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(consoleError.mock.calls)).not.toContain('s3cret');
});

test('posts nothing if the queue is empty, and posts no entry twice', async () => {
  holdPosts(202);
  const queue = createLogQueue();
  queue.forceFlush();
  queue.info('1');
  queue.forceFlush();
  await respond();
  queue.forceFlush();
  expect(batches).toHaveLength(1);
});

test('discards the oldest entries if the queue is full, including those of a rejected batch', async () => {
  holdPosts(503);
  const queue = createLogQueue();
  for (let number = 0; number < 1000; number++) queue.info(`old ${number}`);
  queue.forceFlush();
  queue.info('new 1');
  await respond();
  queue.info('new 2');
  queue.forceFlush();
  expect(messages()).toHaveLength(1000);
  expect(messages()?.slice(0, 2)).toEqual(['new 1', 'old 2']);
  expect(messages()?.at(-1)).toBe('new 2');
});

test('uploads less than 1 MB in an hour of outage, spreads the retries, and delivers the rest later', async () => {
  let status = 503;
  let uploaded = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    const body = String(request?.body);
    uploaded += body.length;
    batches.push(JSON.parse(body));
    return new Response(null, { status });
  });
  const apps = Array.from({ length: 20 }, createLogQueue);
  const flush = async () => {
    batches.length = 0;
    for (const app of apps) app.forceFlush();
    await new Promise(setImmediate);
    return batches.length;
  };

  for (const app of apps) app.info('The outage begins');
  const retries: number[] = [];
  for (let seconds = 0; seconds < 3600; seconds += 2) {
    if (seconds % 30 === 0) {
      for (const app of apps) app.error({ message: 'Request failed', stack: 'x'.repeat(2000) });
    }
    retries.push(await flush());
  }
  expect(uploaded / apps.length).toBeLessThan(1_000_000);
  expect(Math.max(...retries.slice(-900))).toBeLessThan(apps.length / 2);

  status = 202;
  const delivered: Batch = [];
  for (let flushes = 0; flushes < 70; flushes++) {
    await flush();
    delivered.push(...batches.flat());
  }
  const count = (text: string) => delivered.filter(({ message }) => message === text).length;
  expect(count('The outage begins')).toBe(apps.length);
  expect(count('Request failed')).toBeLessThan(20 * apps.length);
});

const circular: Record<string, unknown> = {};
circular.self = circular;

test('skips entries that cannot be serialised', () => {
  holdPosts(202);
  const queue = createLogQueue();
  queue.error({ message: 'circular', custom: circular });
  queue.error({ message: 'too big', custom: { amount: 1n } });
  queue.error('fine');
  queue.forceFlush();
  expect(messages()).toEqual(['fine']);
});

const device = { device: 'Apple iPhone 16', os: '18.1', appVersion: '10.0.0' };

test.each<[string, LogItem, object]>([
  ['a string', 'Hello', { key: 'app.generic.log', message: 'Hello', custom: device }],
  ['an item without a key', { key: null }, { key: 'app.generic.log', custom: device }],
  ['an item with an empty key', { key: '' }, { key: '', custom: device }],
  [
    'an item with its own fields',
    { duration: 7, custom: { os: 'ios', screen: 'home' } },
    { key: 'app.generic.log', duration: 7, custom: { ...device, os: 'ios', screen: 'home' } },
  ],
  [
    'an item with a nested error',
    { custom: { error: Object.assign(new Error('Refused'), { config: { token: 's3cret' } }) } },
    { key: 'app.generic.log', custom: { ...device, error: { name: 'Error', message: 'Refused' } } },
  ],
])('creates an entry from %s', (_, item, entry) => {
  holdPosts(202);
  const queue = createLogQueue();
  queue.warn(item);
  queue.forceFlush();
  expect(batches).toEqual([[{ level: 'warn', ...entry }]]);
});
