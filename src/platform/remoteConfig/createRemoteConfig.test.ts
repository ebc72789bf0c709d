import { createStandIn } from '../../../stand-in/createStandIn';
import { createRemoteConfig } from './createRemoteConfig';

const address = 'http://stand-in.test/stand-in/remote-config';
let standIn: ReturnType<typeof createStandIn>;
let kept: string | null;

function start() {
  const config = createRemoteConfig({
    shelf: {
      read: () => kept,
      write: (text) => {
        kept = text;
      },
    },
    getAddress: () => address,
  });
  config.setSettings({ minimumFetchInterval: 30_000 });
  config.setDefaults({ greeting: 'Hello', limit: 3 });
  return config;
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  standIn = createStandIn();
  kept = null;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((url, init) => standIn.respond(new Request(url, init)));
});

test('returns the values of the last fetch, or else the defaults', async () => {
  const config = start();
  expect(config.getValue('greeting')).toEqual({ value: 'Hello', source: 'default' });

  standIn.remoteConfig.set({ greeting: 'Good day', limit: null });
  await config.fetchAndActivate();

  for (const run of [config, start()]) {
    expect(run.getValue('greeting')).toEqual({ value: 'Good day', source: 'remote' });
    expect(run.getNumber('limit')).toBe(3);
  }
  expect(config.getValue('unheard of')).toEqual({ value: '', source: 'static' });
});

test('fetches changes 30 seconds after the last fetch, even across a restart', async () => {
  await start().fetchAndActivate();
  standIn.remoteConfig.set({ limit: 9 });

  const config = start();
  jest.advanceTimersByTime(29_999);
  await config.fetchAndActivate();
  expect(config.getNumber('limit')).toBe(3);

  jest.advanceTimersByTime(1);
  await config.fetchAndActivate();
  expect(config.getNumber('limit')).toBe(9);
});

test.each([
  ['returns an error', { status: 503 }],
  ['returns something else', { status: 200, body: ['a list'] }],
])('keeps the last values if the server %s', async (_, fault) => {
  standIn.remoteConfig.set({ greeting: 'Good day' });
  const config = start();
  await config.fetchAndActivate();

  jest.advanceTimersByTime(30_000);
  standIn.faults.set('remote-config', fault);
  await expect(config.fetchAndActivate()).rejects.toThrow('Remote configuration');
  expect(config.getString('greeting')).toBe('Good day');
});

test('a fetch times out after 10 seconds', async () => {
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  const fetched = expect(start().fetchAndActivate()).rejects.toThrow('No answer');
  jest.advanceTimersByTime(10_000);
  await fetched;
});

test('returns the defaults if the stored values are damaged', () => {
  kept = '{"remote":';
  expect(start().getString('greeting')).toBe('Hello');
});
