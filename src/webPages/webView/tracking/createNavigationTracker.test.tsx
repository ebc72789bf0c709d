import { Platform } from 'react-native';
import { createNavigationTracker } from './createNavigationTracker';

const at = (url: string, loading = true) => ({ url, loading, canGoBack: false });
const first = 'https://site/a?code=secret';
const firstReported = 'https://site/a?code=CODE';

function setUp() {
  const reported: unknown[][] = [];
  let traces = 0;
  const tracker = createNavigationTracker({
    report: (action, payload) => reported.push([action.replace('app.webview.', ''), payload]),
    startLoadTrace(payload) {
      reported.push(['trace', payload]);
      return String(++traces);
    },
    endTrace: (id) => reported.push(['end', id]),
  });
  return { tracker, reported };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

test('traces a load from its last start, and measures its duration from the opening', () => {
  const { tracker, reported } = setUp();
  tracker.onLoadStart(at(first));
  jest.advanceTimersByTime(300);
  tracker.onLoadStart(at(first));
  jest.advanceTimersByTime(200);
  tracker.onLoadEnd(at(first, false));
  tracker.onLoadEnd(at(first, false));

  expect(reported).toEqual([
    ['trace', { url: firstReported }],
    ['end', '1'],
    ['trace', { url: firstReported }],
    ['end', '2'],
    ['load', { duration: 500, url: firstReported }],
  ]);
});

test('reports each page change, with the time spent on each page', () => {
  const { tracker, reported } = setUp();
  const url = 'https://site/b';
  for (const address of [first, 'https://site/a?code=other', url]) {
    tracker.onNavigationStateChange({ ...at(address), navigationType: 'click' });
    jest.advanceTimersByTime(1000);
  }
  tracker.onNavigationStateChange(at('https://site/c'));
  tracker.close();

  expect(reported).toEqual([
    ['navigate.to', { url: firstReported, navigationType: 'click' }],
    ['navigate.from', { url: firstReported, duration: 2000 }],
    ['navigate.to', { url, navigationType: 'click' }],
    ['navigate.from', { url, duration: 1000 }],
    ['session.ended', { url: 'https://site/c', duration: 3000 }],
  ]);
});

test('reports errors without secrets, even with an invalid address', () => {
  const { tracker, reported } = setUp();
  tracker.onError({ url: first, code: -2, description: `Cannot reach ${first}` });
  tracker.onHttpError({ url: 'a?code=secret', statusCode: 503, description: '' });

  const description = 'Cannot reach https://site/a';
  expect(reported).toEqual([
    ['load_error', { url: firstReported, domain: 'Unknown', code: '-2', description }],
    ['http_error', { message: 'Uri was invalid' }],
  ]);
});

test('on Android, reads the page’s address from its messages', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { tracker, reported } = setUp();
  for (const data of ['{"context":{"url":" https://site/b "}}', '{"tag":"x"}', 'words']) {
    tracker.onMessage({ ...at(first), data });
  }
  tracker.close();

  expect(reported).toEqual([
    ['http_error', { message: 'Message sent from webview did not include a URL' }],
    ['http_error', { message: 'Message sent from webview was not valid JSON' }],
    ['session.ended', { url: 'https://site/b', duration: 0 }],
  ]);
});
