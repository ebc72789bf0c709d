import { runInNewContext } from 'node:vm';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { noop } from 'helpers/values';
import { createRef, type Ref, useImperativeHandle } from 'react';
import { DeviceEventEmitter, Platform, StyleSheet, View } from 'react-native';
import { fromIntent } from './fromIntent';
import { WebFrame } from './index';
import type { WebFrameHandle, WebFrameProps } from './port';

const reload = jest.fn();
const injectJavaScript = jest.fn();

function MockWebView({ ref, ...props }: { ref?: Ref<object> }) {
  useImperativeHandle(ref, () => ({ reload: () => reload(), injectJavaScript }));
  return <View {...props} />;
}
jest.mock('react-native-webview', () => ({ WebView: MockWebView }));

const uri = 'https://www.orvo.example/bill';
const createFrame = (props: Partial<WebFrameProps> = {}) => (
  <WebFrame
    uri={uri}
    userAgent=""
    isInspectable={false}
    onShouldStartLoad={() => true}
    onLoadStart={noop}
    onLoadEnd={noop}
    onNavigationStateChange={noop}
    onMessage={noop}
    onError={noop}
    onHttpError={noop}
    onContentProcessDidTerminate={noop}
    onFileDownload={noop}
    {...props}
  />
);
const getView = () => screen.getByTestId('web-view').props;
const getSource = () => getView().source;

afterEach(() => injectJavaScript.mockReset());

test('keeps the first headers, because any change would load the first page again', () => {
  render(createFrame({ headers: { cookie: 'token=old' } }));
  const source = getSource();
  screen.rerender(createFrame({ headers: { cookie: 'token=new' } }));
  expect(getSource()).toBe(source);
});

test.each([
  // An iPhone no longer knows the page's address.
  ['contentProcessDidTerminate', '', uri],
  ['renderProcessGone', `${uri}/pay`, `${uri}/pay`],
])('after "%s" from "%s", reports the end of the page %s', (event, url, reported) => {
  const onContentProcessDidTerminate = jest.fn();
  render(createFrame({ onContentProcessDidTerminate }));
  fireEvent(screen.getByTestId('web-view'), event, { nativeEvent: { url } });
  expect(onContentProcessDidTerminate).toHaveBeenCalledWith({ url: reported });
});

test('a retry on an iPhone reveals the filled-in form that could not be sent', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const ref = createRef<WebFrameHandle>();
  render(createFrame({ ref }));
  const failure = { url: 'https://www.orvo.example/pay', code: -1009, description: 'Offline' };
  const fail = () =>
    fireEvent(screen.getByTestId('web-view'), 'error', {
      preventDefault: noop,
      nativeEvent: failure,
    });

  fail();
  ref.current?.reload();
  expect(reload).toHaveBeenCalledTimes(1);

  fireEvent(screen.getByTestId('web-view'), 'load');
  fail();
  ref.current?.reload();
  expect(reload).toHaveBeenCalledTimes(1);
});

test.each([
  ['android', 'data:text/html,An%20advertisement', undefined, false],
  ['android', 'blob:https://www.orvo.example/a-bill', undefined, false],
  ['android', 'https://www.orvo.example/shop', undefined, true],
  ['android', 'intent://pay#Intent;scheme=bank;end', undefined, true],
  ['ios', 'https://www.orvo.example/shop', true, true],
  ['ios', 'https://bank.test/check', false, false],
  // An advertisement could open it without a press.
  ['ios', 'bank://pay', false, false],
] as const)(
  'on %s, the app is asked about %s with isTopFrame %s as the main document: %s',
  (os, url, isTopFrame, isMainDocument) => {
    jest.replaceProperty(Platform, 'OS', os);
    const onShouldStartLoad = jest.fn(() => true);
    render(createFrame({ onShouldStartLoad }));
    getView().onShouldStartLoadWithRequest({ url, isTopFrame });
    expect(onShouldStartLoad).toHaveBeenCalledWith({ url: fromIntent(url), isMainDocument });
  },
);

test.each(['ios', 'android'] as const)('on %s, a retry never sends a form again', (os) => {
  jest.replaceProperty(Platform, 'OS', os);
  const ref = createRef<WebFrameHandle>();
  const sent: string[] = [];
  let method = 'POST';
  injectJavaScript.mockImplementation((script) =>
    runInNewContext(script, {
      window: {},
      history: {},
      History: { prototype: { replaceState: () => (method = 'GET') } },
      location: { reload: () => sent.push('GET') },
    }),
  );
  reload.mockImplementation(() => {
    if (os === 'android') return sent.push(method);
    // An iPhone still sends the form after a change of the history, but asks the app before.
    const request = { url: uri, isTopFrame: true, navigationType: 'formresubmit' };
    return getView().onShouldStartLoadWithRequest(request) && sent.push('POST');
  });
  render(createFrame({ ref }));
  // On Android, the error page after a failed load starts like any other page.
  const nativeEvent = { url: 'https://bank.test/pay', loading: false };
  fireEvent(screen.getByTestId('web-view'), 'loadStart', { nativeEvent });
  ref.current?.reload();
  expect(sent).toEqual(['GET']);
});

test('on an iPhone, Back sends no form again, not even an embedded or a half-loaded one', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const { props } = render(createFrame({ scriptBeforeEachPage: 'report();' })).getByTestId(
    'web-view',
  );
  const replaceState = jest.fn();
  const report = jest.fn();
  const load = (top?: object) => {
    const window = {};
    const page = {
      window,
      top: top ?? window,
      history: {},
      History: { prototype: { replaceState } },
    };
    runInNewContext(props.injectedJavaScriptBeforeContentLoaded, { ...page, report });
    return window;
  };
  load(load());
  expect(props.injectedJavaScriptBeforeContentLoadedForMainFrameOnly).toBe(false);
  expect(replaceState).toHaveBeenCalledTimes(2);
  expect(report).toHaveBeenCalledTimes(1);
});

test('on Android, Back sends no form again, also if a link to its address was pressed before', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(createFrame());
  const start = (url: string) =>
    fireEvent(screen.getByTestId('web-view'), 'loadStart', { nativeEvent: { url } });
  const form = 'https://bank.test/pay';
  // Android reports the change of the history as another load.
  const replaceState = jest.fn(() => void start(form));
  const page = { window: {}, history: {}, History: { prototype: { replaceState } } };
  injectJavaScript.mockImplementation((script) => runInNewContext(script, page));
  getView().onShouldStartLoadWithRequest({ url: form });
  start(form);
  expect(replaceState).toHaveBeenCalledTimes(1);
});

test.each([
  ['ios', ['start /bill', '401 /bill'], ['start /bill', '401 /bill']],
  // Most pages change their own history, which Android reports as another start.
  [
    'android',
    ['401 /bill', 'start /bill', 'start /bill'],
    ['start /bill', '401 /bill', 'start /bill'],
  ],
  // The refused page was a download, which never starts.
  [
    'android',
    ['401 /bill.pdf', 'start /help', 'start /bill.pdf'],
    ['start /help', 'start /bill.pdf'],
  ],
  // The app has refused the telephone number, and the shop has not responded before the next press.
  [
    'android',
    ['start /bill', 'end tel:123', 'end /shop', 'end /bill'],
    ['start /bill', 'end /bill'],
  ],
  ['android', ['end /bill', 'error /bill', 'end /bill'], ['error /bill', 'end /bill']],
] as const)('on %s, turns the events %j into %j', (os, events, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  const reported: string[] = [];
  const report =
    (type: string) =>
    ({ url }: { url: string }) =>
      reported.push(`${type} ${url}`);
  render(
    createFrame({
      onLoadStart: report('start'),
      onLoadEnd: report('end'),
      onError: report('error'),
      onHttpError: (error) => report(String(error.statusCode))(error),
    }),
  );
  const names: Record<string, string> = { start: 'loadStart', end: 'loadEnd', error: 'error' };
  for (const event of events) {
    const [type = '', url] = event.split(' ');
    fireEvent(screen.getByTestId('web-view'), names[type] ?? 'httpError', {
      preventDefault: noop,
      nativeEvent: { url, statusCode: Number(type) },
    });
  }
  expect(reported).toEqual(expected);
});

test('a page cannot be used while it is covered, but again afterwards, also after Back', () => {
  const createPage = () => ({ inert: false });
  const firstPage = createPage();
  let page = firstPage;
  const open = (next: typeof page) => {
    page = next;
    fireEvent(screen.getByTestId('web-view'), 'load');
    return page.inert;
  };
  injectJavaScript.mockImplementation((script) =>
    runInNewContext(script, { document: { documentElement: page } }),
  );
  // The server has reported an error, but its page has not replaced the first one yet.
  render(createFrame({ isCovered: true }));
  expect(page.inert).toBe(true);
  expect(open(createPage())).toBe(true);
  screen.rerender(createFrame({ isCovered: false }));
  expect(page.inert).toBe(false);
  // On Back, an iPhone shows the first page as it was left.
  expect(open(firstPage)).toBe(false);
});

test.each([
  [28, 300],
  [29, 0],
])(
  'on API level %i of Android, the keyboard takes %i points from the page',
  async (version, height) => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
    // The page ends above a tab bar of 44 points.
    const measure = jest.spyOn(View.prototype, 'measureInWindow');
    measure.mockImplementation((report) => report(0, 80, 390, 720));
    render(createFrame());
    const getRoomBelow = () => StyleSheet.flatten(screen.root.props.style)?.paddingBottom ?? 0;

    const endCoordinates = { screenX: 0, screenY: 500, width: 390, height: 344 };
    await act(async () => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));
    expect(getRoomBelow()).toBe(height);
    await act(async () => void DeviceEventEmitter.emit('keyboardDidHide', { endCoordinates }));
    expect(getRoomBelow()).toBe(0);
  },
);
