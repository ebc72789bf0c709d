import { isAndroid, switchOn } from './phoneWithKits';

function start() {
  const { native, emit } = switchOn();
  const { sessionReplay }: typeof import('platform/sessionReplay/kit') =
    require('platform/sessionReplay/kit');
  return { service: native.ContentsquareModule, emit, sessionReplay };
}

function draw(component: unknown, props: object) {
  const library: typeof import('@testing-library/react-native') = require('@testing-library/react-native/pure');
  return { ...library, screen: library.render(require('react').createElement(component, props)) };
}

test('forwards an opt-out before the start, and all later calls', () => {
  const { service, sessionReplay } = start();

  sessionReplay.optOut();
  expect(service.optOut).toHaveBeenCalled();

  sessionReplay.start();
  sessionReplay.optIn();
  sessionReplay.setDefaultMasking(false);
  sessionReplay.sendVariable('VIP Tier', 'gold');
  sessionReplay.sendScreenView('home-main');

  expect(service.start).toHaveBeenCalled();
  expect(service.optIn).toHaveBeenCalled();
  expect(service.setDefaultMasking).toHaveBeenCalledWith(false);
  expect(service.sendDynamicStringVar).toHaveBeenCalledWith('VIP Tier', 'gold');
  expect(service.send.mock.calls[0][0]).toBe('home-main');
});

test('reports each recording until the listener unsubscribes', () => {
  const { emit, sessionReplay } = start();
  const listener = jest.fn();
  const stop = sessionReplay.subscribeToLink(listener);

  emit('onSessionReplayLinkChange', 'first');
  stop();
  emit('onSessionReplayLinkChange', 'second');

  expect(listener.mock.calls).toEqual([['first']]);
});

test("renders personal content in the kit's masked view", () => {
  const { screen } = draw(start().sessionReplay.Mask, {});
  expect(screen.toJSON()).toMatchObject({ type: 'CSMaskedView' });
});

test('a recorded web view loads its page, and does not report "about:blank"', async () => {
  const { service, emit, sessionReplay } = start();
  const uri = 'https://help.operator.test/';
  const onLoadEnd = jest.fn();
  const { screen, act } = draw(require('platform/webFrame').WebFrame, {
    ...{ uri, userAgent: 'VeDezoZaz/10', Wrapper: sessionReplay.WebViewWrapper },
    ...{ onLoadEnd, onLoadStart() {}, onNavigationStateChange() {} },
  });
  const getView = () => screen.getByTestId('web-view').props;
  const load = (url: string) =>
    act(async () => {
      getView().onLoadingStart({ nativeEvent: { url, target: 7 } });
      getView().onLoadingFinish({ nativeEvent: { url, target: 7 } });
    });

  if (isAndroid) {
    await act(async () => getView().onLayout({ nativeEvent: { target: 7 } }));
    await load('about:blank');
    await act(async () => emit('onCSWebViewInjected'));
  }
  await load(uri);

  expect(getView()).toMatchObject({ newSource: { uri }, userAgent: 'VeDezoZaz/10 CS_WebView' });
  expect(service.injectWebView.mock.calls).toEqual([[7]]);
  expect(onLoadEnd.mock.calls).toMatchObject([[{ url: uri }]]);
});
