import { runInNewContext } from 'node:vm';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { noop } from 'helpers/values';
import { createRef, type Ref, useEffect, useImperativeHandle } from 'react';
import { DeviceEventEmitter, Platform, StyleSheet, View } from 'react-native';
import { WebFrame } from './index';
import type { HttpError, PageEvent, WebFrameHandle, WebFrameProps } from './port';

const mounted = jest.fn();

const reload = jest.fn();
const injectJavaScript = jest.fn();

function MockWebView({ ref, ...props }: { ref?: Ref<object> }) {
  useEffect(() => void mounted(), []);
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

afterEach(() => {
  mounted.mockReset();
  injectJavaScript.mockReset();
});

test.each([
  // An iPhone no longer knows the page's address.
  ['ios', 'contentProcessDidTerminate', '', uri],
  ['android', 'renderProcessGone', `${uri}/pay`, `${uri}/pay`],
] as const)(
  'on %s, reopens a page whose process has ended only when asked',
  (os, event, url, reported) => {
    jest.replaceProperty(Platform, 'OS', os);
    const ref = createRef<WebFrameHandle>();
    const onContentProcessDidTerminate = jest.fn();
    render(createFrame({ ref, headers: { cookie: 'token=old' } }));
    const source = getSource();
    const headers = { cookie: 'token=new' };
    screen.rerender(createFrame({ ref, headers, onContentProcessDidTerminate }));
    expect(getSource()).toBe(source);

    fireEvent(screen.getByTestId('web-view'), event, { nativeEvent: { url } });
    expect(onContentProcessDidTerminate).toHaveBeenCalledWith({ url: reported });
    // Otherwise, a page that is too large for the phone would load and end for ever.
    expect(mounted).toHaveBeenCalledTimes(1);
    act(() => ref.current?.reload());
    expect(mounted).toHaveBeenCalledTimes(2);
    expect(getSource()).toEqual({ ...source, headers });
  },
);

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
  ['data:text/html,An%20advertisement', false],
  ['blob:https://www.orvo.example/a-bill', false],
  ['https://www.orvo.example/shop', true],
  ['tel:08081570192', true],
])('on Android, %s can be the main document: %s', (url, isMainDocument) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const onShouldStartLoad = jest.fn(() => true);
  render(createFrame({ onShouldStartLoad }));
  getView().onShouldStartLoadWithRequest({ url });
  expect(onShouldStartLoad).toHaveBeenCalledWith({ url, isMainDocument });
});

test.each([
  // The page tries to open an app, and then the shop for apps.
  ['in time', ['bank-app://confirm', 'https://apps.test'], false, []],
  // The app was busy, so Android has opened the page.
  ['too late', ['https://apps.test'], true, ['start', 'end', 'change']],
])('on Android, loads that the app refuses %s: %j', (_, urls, hasStarted, expected) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const reported: string[] = [];
  const onLoadStart = () => reported.push('start');
  const onLoadEnd = () => reported.push('end');
  const onNavigationStateChange = () => reported.push('change');
  const handlers = { onLoadStart, onLoadEnd, onNavigationStateChange };
  render(createFrame({ ...handlers, onShouldStartLoad: () => false }));
  const report = (name: string, event: object) =>
    fireEvent(screen.getByTestId('web-view'), name, event);

  for (const url of urls) getView().onShouldStartLoadWithRequest({ url });
  for (const url of urls) {
    if (hasStarted) report('loadStart', { nativeEvent: { url } });
    report('loadEnd', { nativeEvent: { url } });
    report('navigationStateChange', { url });
  }
  expect(reported).toEqual(expected);
});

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
] as const)('on %s, reports the status of a page once, after its start', (os, events, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  const reported: string[] = [];
  const onLoadStart = ({ url }: PageEvent) => reported.push(`start ${url}`);
  const onHttpError = ({ url, statusCode }: HttpError) => reported.push(`${statusCode} ${url}`);
  render(createFrame({ onLoadStart, onHttpError }));
  for (const event of events) {
    const [type, url] = event.split(' ');
    const name = type === 'start' ? 'loadStart' : 'httpError';
    const nativeEvent = { url, statusCode: Number(type) };
    fireEvent(screen.getByTestId('web-view'), name, { nativeEvent });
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
