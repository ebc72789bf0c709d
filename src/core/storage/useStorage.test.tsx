import { act, renderHook, waitFor } from '@testing-library/react-native';
import { storage } from 'platform/storage';
import { stored } from 'platform/storage/memory';
import { useStorage } from './useStorage';

const key = 'seen';

beforeEach(() => stored.clear());
afterEach(() => jest.restoreAllMocks());

test.each<[string, unknown, string | undefined, unknown]>([
  ['nothing is stored', false, undefined, false],
  ['the stored text is not JSON', false, 'yes', false],
  ['the fallback is falsy, so any type is accepted', false, '"yes"', 'yes'],
  ['the value has a different type', 5, '"5"', 5],
  ['the value has the same type', 5, '7', 7],
])('returns the right value if %s', async (_, fallback, text, expected) => {
  if (text) stored.set(key, text);
  const { result } = renderHook(() => useStorage(key, fallback));
  expect(result.current[0]).toBeUndefined();
  await waitFor(() => expect(result.current[0]).toBe(expected));
});

test('does not read again if the fallback is a new object in each render', async () => {
  const read = jest.spyOn(storage, 'getItem');
  const { result } = renderHook(() => useStorage<string[]>(key, []));
  await waitFor(() => expect(result.current[0]).toEqual([]));
  await act(async () => {});
  expect(read).toHaveBeenCalledTimes(1);
});

test('a slow first read does not overwrite a later change', async () => {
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

test('stores a value, changes it without storing, and deletes it', async () => {
  const { result } = renderHook(() => useStorage<boolean | null>(key, false));
  await act(() => result.current[1](null));
  expect(stored.get(key)).toBe('null');
  await act(() => result.current[1](true, false));
  expect([result.current[0], stored.get(key)]).toEqual([true, 'null']);
  await act(() => result.current[1](undefined));
  expect(stored.has(key)).toBe(false);
});

test('a failed write is logged and does not change the value', async () => {
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('Disk full'));
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { result } = renderHook(() => useStorage<boolean>(key, false));
  await act(() => result.current[1](true));
  expect(result.current[0]).toBe(false);
  expect(logged).toHaveBeenCalledTimes(1);
});
