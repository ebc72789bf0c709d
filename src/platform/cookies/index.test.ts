import { cookies } from './index';

jest.mock('@preeternal/react-native-cookie-manager', () => {
  const neverConfirm = () => new Promise(() => {});
  return {
    set: neverConfirm,
    clearByName: neverConfirm,
    clearAll: neverConfirm,
    clearAllStores: neverConfirm,
  };
});

const url = 'https://www.orvo.example/';
const cookie = { name: 'token', value: 'A' };

test.each<[string, () => Promise<void>]>([
  ['set', () => cookies.set(url, cookie)],
  ['clear', () => cookies.clear()],
  ['webView.set', () => cookies.webView.set(url, cookie)],
  ['webView.delete', () => cookies.webView.delete(url, cookie.name)],
  ['webView.clear', () => cookies.webView.clear()],
])('"%s" fails if the phone never confirms the change', async (_, change) => {
  jest.useFakeTimers();
  const outcome = expect(change()).rejects.toThrow('No answer');
  await jest.advanceTimersByTimeAsync(5000);
  await outcome;
  jest.useRealTimers();
});
