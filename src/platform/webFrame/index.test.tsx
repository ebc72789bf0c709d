import { runInNewContext } from 'node:vm';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { noop } from 'helpers/values';
import { createRef, type Ref, useEffect, useImperativeHandle } from 'react';
import { DeviceEventEmitter, Platform, StyleSheet, View } from 'react-native';
import { WebFrame } from './index';
import type { WebFrameHandle, WebFrameProps } from './port';

const mounted = jest.fn();

const reload = jest.fn();
const injectJavaScript = jest.fn();

function MockWebView({ ref, ...props }: { ref?: Ref<object> }) {
  useEffect(() => void mounted(), []);
  useImperativeHandle(ref, () => ({ reload: () => reload(), injectJavaScript }));
  return <View {...props} />;
}
jest.mock('react-native-webview', () => ({ WebView: MockWebView }));

const createFrame = (props: Partial<WebFrameProps> = {}) => (
  <WebFrame
    uri="https://www.orvo.example/bill"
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
const getSource = () => screen.getByTestId('web-view').props.source;

test('keeps the first headers until Android ends the page’s process, then mounts a new view', () => {
  const onContentProcessDidTerminate = jest.fn();
  render(createFrame({ headers: { cookie: 'token=old' } }));
  const source = getSource();
  screen.rerender(createFrame({ headers: { cookie: 'token=new' }, onContentProcessDidTerminate }));
  expect(getSource()).toBe(source);

  const gone = { didCrash: false, url: 'https://www.orvo.example/bill/pay' };
  fireEvent(screen.getByTestId('web-view'), 'renderProcessGone', { nativeEvent: gone });
  expect(mounted).toHaveBeenCalledTimes(2);
  expect(getSource().headers).toEqual({ cookie: 'token=new' });
  expect(onContentProcessDidTerminate).toHaveBeenCalledWith(expect.objectContaining(gone));
});

test('a retry on an iPhone reveals the filled-in form that could not be sent', () => {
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

test('a covered page cannot be reached by keyboard', () => {
  const page = { inert: false };
  injectJavaScript.mockImplementation((script) =>
    runInNewContext(script, { document: { documentElement: page } }),
  );
  render(createFrame({ isCovered: true }));
  expect(page.inert).toBe(true);
  screen.rerender(createFrame({ isCovered: false }));
  expect(page.inert).toBe(false);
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
