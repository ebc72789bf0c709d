import { act, screen, waitFor } from '@testing-library/react-native';
import { ChatContext } from 'core/chat/useChatContext';
import { toggleLabsPreference } from 'core/store/labsPreferencesSlice';
import { ScreenNames } from 'helpers/screens';
import { remoteValues } from 'platform/remoteConfig/memory';
import { allowSite, playWebPage, site } from 'testing/playWebPage';
import { renderInApp } from 'testing/renderInApp';
import { OrvoWebView } from '../OrvoWebView';

const { WEB_VIEW_MODAL, ESIM_MODAL, TV_SCREEN } = ScreenNames;

const onMessage = jest.fn();
const chat = { openConversationWithEngagement: jest.fn(), setEntryPointToStorage: jest.fn() };
const Page = () => (
  <ChatContext value={chat}>
    <OrvoWebView url="/help" onMessage={onMessage} />
  </ChatContext>
);

async function open() {
  const emitEvent = jest.fn();
  const app = renderInApp(null, {
    routes: [{ name: WEB_VIEW_MODAL, component: Page }, { name: ESIM_MODAL }, { name: TV_SCREEN }],
    opens: { name: WEB_VIEW_MODAL },
    spies: { emitEvent },
  });
  const reported = (action: string) =>
    emitEvent.mock.calls.filter(([name]) => name === action).map(([, ...details]) => details);
  return { ...app, ...(await playWebPage()), reported };
}

beforeEach(() => {
  jest.clearAllMocks();
  allowSite();
  remoteValues.feature_flag_native_vendra_journey = true;
  remoteValues.feature_flag_webview_load_state_logging = true;
});
afterEach(() => jest.useRealTimers());

test.each<[string, object, string, object?]>([
  [
    'orvo.esim.activation.open.qr',
    { sid: '7' },
    ESIM_MODAL,
    { screen: 'esim.installOnOtherDevice', params: { sid: '7' } },
  ],
  ['orvo.esim.activation.open.qr', { sid: 7 }, ESIM_MODAL, undefined],
  ['orvo.hook.web.vendra.tv.continue.shopping', {}, TV_SCREEN, { sendSuccessNotification: false }],
  ['orvo.corv.wifi.disable.goback', {}, 'test.screen', undefined],
  ['constructor', {}, WEB_VIEW_MODAL, undefined],
])('%s with %j leads to %s', async (tag, context, name, params) => {
  const { post, navigation } = await open();
  await post({ tag, context });
  const route = navigation.getCurrentRoute();
  expect([route?.name, route?.params]).toEqual([name, params]);

  const staysOpen = navigation.getRootState()?.routes.some((it) => it.name === WEB_VIEW_MODAL);
  const frames = () => screen.queryAllByTestId('web-view', { includeHiddenElements: true });
  await waitFor(() => expect(frames()).toHaveLength(staysOpen ? 1 : 0));
});

test('closes only its own page if the customer presses the page’s button twice', async () => {
  const { getFrame, navigation } = await open();
  const routes = [{ name: 'test.screen' }, { name: TV_SCREEN }, { name: WEB_VIEW_MODAL }];
  act(() => navigation.reset({ index: 2, routes }));
  await screen.findByTestId('web-view');
  const { uri: url, onMessage: receive } = getFrame();
  const data = JSON.stringify({ tag: 'orvo.corv.wifi.disable.goback' });
  const press = () => receive({ url, data, canGoBack: false, loading: false });
  await act(async () => {
    press();
    press();
  });
  expect(navigation.getCurrentRoute()?.name).toBe(TV_SCREEN);
});

test('returns to the TV tab after a checkout, but only with the app’s own catalogue', async () => {
  const { post, navigation, store } = await open();
  const checkout = { tag: 'orvo.hook.web.vendra.tv.checkout.success' };
  remoteValues.feature_flag_native_vendra_journey = false;
  act(() => void store.dispatch(toggleLabsPreference('native-vendra')));
  await post(checkout);
  expect(navigation.getCurrentRoute()?.name).toBe(WEB_VIEW_MODAL);

  remoteValues.feature_flag_native_vendra_journey = true;
  await post(checkout);
  expect(navigation.getCurrentRoute()?.params).toEqual({ sendSuccessNotification: true });
});

test('stores the entry point of a chat only if the chat has opened', async () => {
  const { post } = await open();
  chat.openConversationWithEngagement.mockRejectedValueOnce(new Error('Closed'));
  for (const livepersonCampaign of ['bills', 'moving']) {
    await post({ tag: 'orvo.help.gatekeeper.livepersonchat', context: { livepersonCampaign } });
  }
  expect(chat.setEntryPointToStorage.mock.calls).toEqual([['moving', expect.anything()]]);
});

test('reports the consent check without the visitor id', async () => {
  const { post, reported, getFrame } = await open();
  const context = { success: 'true', url: getFrame().uri };
  await post({ tag: 'orvo.hook.web.page.consent.check', context });
  expect(reported('app.webview.sourcepoint')).toEqual([
    [`${site}/help?adobe_mc=ADOBE_MC`, { success: 'true' }],
  ]);
});

test('reports invalid JSON, and still passes it to the owner', async () => {
  const { post, reported } = await open();
  await post('words');
  expect(reported('app.webview.pubsub.error')).toHaveLength(1);
  expect(onMessage.mock.calls).toMatchObject([[{ data: 'words' }]]);
});

test('reports a stuck page once, and a complete page never', async () => {
  const { post, reported } = await open();
  jest.useFakeTimers();
  const reach = async (loadingState: string, waits: number) => {
    await post({ tag: 'webview.blank.identifier', loadingState });
    jest.advanceTimersByTime(waits);
  };
  await reach('initialLoading', 5000);
  await reach('interactive', 7000);
  await reach('initialLoading', 6999);
  await reach('complete', 7000);

  const url = 'UNKNOWN_ORIGIN';
  expect(reported('app.webview.load.warning')).toEqual([
    [WEB_VIEW_MODAL, { url, message: 'interactive' }],
  ]);
  expect(reported('app.webview.load.complete')).toEqual([[WEB_VIEW_MODAL, { url }]]);
});
