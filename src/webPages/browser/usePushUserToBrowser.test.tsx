import { focusManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import { endSignIn } from 'core/session/currentSignIn';
import { noop } from 'helpers/values';
import { shownAlerts } from 'platform/alert/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import { openedInBrowser } from 'platform/systemBrowser/memory';
import { Listener } from 'testing/Listener';
import { allowSite } from 'testing/playWebPage';
import { usePushUserToBrowser } from './usePushUserToBrowser';

const defaultTitle = 'Leave the My Orvo app and go to browser?';
const answer = (text: string) =>
  shownAlerts
    .at(-1)
    ?.buttons?.find((button) => button.text === text)
    ?.onPress?.();

function setUp() {
  const spies = { emitEvent: jest.fn(), trackPress: jest.fn() };
  const queryClient = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  queryClient.setQueryData(['Bill'], 'missed');
  const { result } = renderHook(usePushUserToBrowser, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <Listener {...spies}>{children}</Listener>
      </QueryClientProvider>
    ),
  });
  const isBillStale = () => !!queryClient.getQueryState(['Bill'])?.isInvalidated;
  const refetchBill = () => queryClient.setQueryData(['Bill'], 'missed');
  return { ...spies, isBillStale, refetchBill, push: result.current.pushUserToBrowser };
}

beforeEach(() => {
  shownAlerts.length = 0;
  openedInBrowser.length = 0;
  remoteValues.push_to_browser_content = [
    { host: 'partner.com', title: 'Visit our partner?', okText: '' },
    { path: '/contact/*', hideAlert: true },
  ];
});

test('shows one alert at a time, and opens the browser only if the customer agrees', () => {
  const { push, isBillStale, emitEvent, trackPress } = setUp();
  push('/offers?code=secret');
  push('/offers?code=secret');
  expect(shownAlerts).toHaveLength(1);
  answer('Cancel');
  expect([openedInBrowser, isBillStale()]).toEqual([[], false]);

  push('/offers?code=secret');
  answer('Continue');
  expect(openedInBrowser).toEqual(['https://www.orvo.example/offers?code=secret']);
  // The customer may pay the bill there.
  expect(isBillStale()).toBe(true);

  const reported = { url: 'https://www.orvo.example/offers?code=CODE' };
  expect(emitEvent.mock.calls).toEqual(
    Array(3).fill(['app.event', 'url-pushed-to-browser', reported]),
  );
  expect(trackPress.mock.calls).toEqual([
    ['go-online-modal', 'cancel', reported],
    ['go-online-modal', 'continue', reported],
  ]);
});

test.each([
  ['https://shop.partner.com/a', undefined, 'Visit our partner?'],
  ['https://notpartner.com/a', undefined, defaultTitle],
  ['https://partner.com/a', '', ''],
])('for %s and the title %p, the alert has the title %p', (url, title, asked) => {
  setUp().push(url, title);
  expect(shownAlerts).toMatchObject([
    { title: asked, buttons: [{ text: 'Cancel' }, { text: 'Continue' }] },
  ]);
});

const hideApp = (happen = noop) => {
  focusManager.setFocused(false);
  jest.advanceTimersByTime(20 * 60_000);
  happen();
  focusManager.setFocused(true);
};

test.each([
  ['the bill', true, '/bill', () => hideApp()],
  ['the bill in a window beside the app', true, '/bill', noop],
  ['another site', false, 'https://other.com/contact/us', () => hideApp()],
  ['the bill and a sign-out', false, '/bill', () => hideApp(endSignIn)],
])('after a visit to %s, looks for a late payment: %s', (_, isExpected, path, visit) => {
  allowSite();
  jest.useFakeTimers();
  const { push, isBillStale, refetchBill } = setUp();
  push(path, '', '', '', '', true);
  visit();
  refetchBill();
  jest.advanceTimersByTime(9000);
  expect(isBillStale()).toBe(false);
  jest.advanceTimersByTime(1000);
  expect(isBillStale()).toBe(isExpected);
  focusManager.setFocused(undefined);
  jest.useRealTimers();
});

test('opens the browser without asking if the operator allows it', () => {
  setUp().push('https://other.com/contact/us');
  expect([shownAlerts, openedInBrowser]).toEqual([[], ['https://other.com/contact/us']]);
});
