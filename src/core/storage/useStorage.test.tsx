import { act, renderHook, waitFor } from '@testing-library/react-native';
import { storage } from 'platform/storage';
import { stored } from 'platform/storage/memory';
import { useStorage } from './useStorage';

const key = 'seen';

beforeEach(() => stored.clear());
afterEach(() => jest.restoreAllMocks());

test.each<[string, unknown, string | undefined, unknown]>([
  ['nothing is stored', false, undefined, false],
  ['the text is no JSON', false, 'yes', false],
  ['the default says nothing about the kind', false, '"yes"', 'yes'],
  ['the value is of another kind', 5, '"5"', 5],
  ['the value is of the same kind', 5, '7', 7],
])('reads what is there when %s', async (_, fallback, text, expected) => {
  if (text) stored.set(key, text);
  const { result } = renderHook(() => useStorage(key, fallback));
  expect(result.current[0]).toBeUndefined();
  await waitFor(() => expect(result.current[0]).toBe(expected));
});

test('a default written in place is no reason to read again', async () => {
  const read = jest.spyOn(storage, 'getItem');
  const { result } = renderHook(() => useStorage<string[]>(key, []));
  await waitFor(() => expect(result.current[0]).toEqual([]));
  await act(async () => {});
  expect(read).toHaveBeenCalledTimes(1);
});

test('a slow first read does not undo a write', async () => {
  let endRead = (_: string | null) => {};
  jest.spyOn(storage, 'getItem').mockReturnValue(
    new Promise((resolve) => {
      endRead = resolve;
    }),
  );
  const { result } = renderHook(() => useStorage<boolean>(key, false));
  await act(() => result.current[1](true));
  await act(async () => endRead('false'));
  expect(result.current[0]).toBe(true);
});

test('stores, keeps to itself, and forgets', async () => {
  const { result } = renderHook(() => useStorage<boolean | null>(key, false));
  await act(() => result.current[1](null));
  expect(stored.get(key)).toBe('null');
  await act(() => result.current[1](true, false));
  expect([result.current[0], stored.get(key)]).toEqual([true, 'null']);
  await act(() => result.current[1](undefined));
  expect(stored.has(key)).toBe(false);
});

test('a failed write changes nothing and goes on', async () => {
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('Disk full'));
  const told = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { result } = renderHook(() => useStorage<boolean>(key, false));
  await act(() => result.current[1](true));
  expect(result.current[0]).toBe(false);
  expect(told).toHaveBeenCalledTimes(1);
});
