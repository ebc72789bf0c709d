import { device } from 'platform/device';
import { createNavigationTracker } from './createNavigationTracker';

const at = (url: string, loading = true) => ({ url, loading, canGoBack: false });
const first = 'https://site/a?code=secret';
const firstTold = 'https://site/a?code=CODE';

function setUp() {
  const told: unknown[][] = [];
  let traces = 0;
  const tracker = createNavigationTracker({
    report: (action, payload) => told.push([action.replace('app.webview.', ''), payload]),
    startLoadTrace(payload) {
      told.push(['trace', payload]);
      return String(++traces);
    },
    endTrace: (id) => told.push(['end', id]),
  });
  return { tracker, told };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

test('a load is traced once from its last start, and timed from the opening', () => {
  const { tracker, told } = setUp();
  tracker.onLoadStart(at(first));
  jest.advanceTimersByTime(300);
  tracker.onLoadStart(at(first));
  jest.advanceTimersByTime(200);
  tracker.onLoadEnd(at(first, false));
  tracker.onLoadEnd(at(first, false));

  expect(told).toEqual([
    ['trace', { url: firstTold }],
    ['end', '1'],
    ['trace', { url: firstTold }],
    ['end', '2'],
    ['load', { duration: 500, url: firstTold }],
  ]);
});

test('tells the way from page to page, with the time on each', () => {
  const { tracker, told } = setUp();
  const url = 'https://site/b';
  for (const address of [first, 'https://site/a?code=other', url]) {
    tracker.onNavigationStateChange({ ...at(address), navigationType: 'click' });
    jest.advanceTimersByTime(1000);
  }
  tracker.onNavigationStateChange(at('https://site/c'));
  tracker.close();

  expect(told).toEqual([
    ['navigate.to', { url: firstTold, navigationType: 'click' }],
    ['navigate.from', { url: firstTold, duration: 2000 }],
    ['navigate.to', { url, navigationType: 'click' }],
    ['navigate.from', { url, duration: 1000 }],
    ['session.ended', { url: 'https://site/c', duration: 3000 }],
  ]);
});

test('failures are told without secrets, even at an address that cannot be read', () => {
  const { tracker, told } = setUp();
  tracker.onError({ url: first, code: -2, description: `Cannot reach ${first}` });
  tracker.onHttpError({ url: 'a?code=secret', statusCode: 503, description: '' });

  const description = 'Cannot reach https://site/a';
  expect(told).toEqual([
    ['load_error', { url: firstTold, domain: 'Unknown', code: '-2', description }],
    ['http_error', { message: 'Uri was invalid' }],
  ]);
});

test('on Android a message says where the page is', () => {
  jest.replaceProperty(device, 'os', 'android');
  const { tracker, told } = setUp();
  for (const data of ['{"context":{"url":" https://site/b "}}', '{"tag":"x"}', 'words']) {
    tracker.onMessage({ ...at(first), data });
  }
  tracker.close();

  expect(told).toEqual([
    ['http_error', { message: 'Message sent from webview did not include a URL' }],
    ['http_error', { message: 'Message sent from webview was not valid JSON' }],
    ['session.ended', { url: 'https://site/b', duration: 0 }],
  ]);
});
