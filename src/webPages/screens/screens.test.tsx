import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { frameCommands } from 'platform/webFrame/memory';
import { Button } from 'react-native';
import { allowSite, playWebPage, site } from 'testing/playWebPage';
import { renderInApp } from 'testing/renderInApp';
import { DynamicWebViewScreen } from './DynamicWebViewScreen';
import { EmbeddedWebView } from './EmbeddedWebView';
import { useWebview } from './useWebview';
import { WebViewModal } from './WebViewModal';
import { WebViewScreen } from './WebViewScreen';

const name = ScreenNames.WEB_VIEW_MODAL;
const backButton = 'Back to previous';

type Screen = typeof WebViewModal | typeof WebViewScreen | typeof DynamicWebViewScreen;

async function open(component: Screen, params: object) {
  const trackScreen = jest.fn();
  const app = renderInApp(null, {
    routes: [{ name, component }],
    opens: { name, params },
    spies: { trackScreen },
  });
  return { ...app, ...(await playWebPage()), trackScreen };
}

beforeEach(() => {
  allowSite();
  frameCommands.length = 0;
});

test('a modal shows a back button while there is a page to go back to, and tracks the view', async () => {
  const { goTo, trackScreen } = await open(WebViewModal, {
    url: '/offers?code=1',
    testID: 'offers',
  });
  expect(screen.queryByLabelText(backButton)).toBeNull();
  goTo(`${site}/bill`);
  fireEvent.press(screen.getByLabelText(backButton));
  expect(frameCommands).toEqual(['goBack']);
  goTo(`${site}/offers`, { canGoBack: false });
  expect(screen.queryByLabelText(backButton)).toBeNull();
  expect(trackScreen.mock.calls).toEqual([['webview-offers', { url: `${site}/offers?code=CODE` }]]);
});

test.each([
  ['a modal that is not the first screen', WebViewModal],
  ['a screen of a hub', WebViewScreen],
])('on the first page, the back button leaves %s', async (_, component) => {
  const { navigation } = await open(component, { url: '/help', isFirstScreen: 'false' });
  fireEvent.press(screen.getByLabelText(backButton));
  expect(navigation.getCurrentRoute()?.name).toBe('test.screen');
});

test.each([
  ['a page in a tab loads anew', WebViewScreen, { url: '/myorvo/tv/basket' }, false],
  ['a linked page keeps a half-finished form', DynamicWebViewScreen, { actionURL: '/bill' }, true],
])('%s when it is opened again', async (_, component, params, isKept) => {
  const { goTo, navigation } = await open(component, params);
  goTo(`${site}/bill/pay`);
  const oldPage = screen.getByTestId('web-view');
  await act(async () => navigation.dispatch(CommonActions.navigate(name, { ...params })));
  expect((await screen.findByTestId('web-view')) === oldPage).toBe(isKept);
});

function Offer() {
  const { generateWebviewNavigation } = useWebview();
  const onPress = generateWebviewNavigation({
    title: 'Offers',
    url: '/offers',
    showLoadingAnimation: true,
  });
  return <Button title="See more" onPress={onPress} />;
}

test('opens a button’s page in the modal', async () => {
  renderInApp(<Offer />, { routes: [{ name, component: WebViewModal }] });
  fireEvent.press(screen.getByText('See more'));
  expect((await playWebPage()).getFrame().uri).toContain(`${site}/offers`);
  expect(screen.getByTestId('loading-animation-text')).toBeTruthy();
});

test('the modal shows the operator’s name without a title', async () => {
  await open(WebViewModal, { url: '/bill', title: '' });
  expect(screen.getByText('Orvo')).toBeOnTheScreen();
});

test('reports a purchase to the screen that opened the modal', async () => {
  const hasPurchasedZELTRef = { current: false };
  const params = { url: '/lumira', shouldMonitorZELTPurchase: 'true', hasPurchasedZELTRef };
  (await open(WebViewModal, params)).goTo(`${site}/lumira/buy/confirmation`);
  expect(hasPurchasedZELTRef.current).toBe(true);
});

test('shows the operator’s name without a title, and reads "false" as false', async () => {
  const { getFrame } = await open(DynamicWebViewScreen, {
    actionURL: '/help',
    isDebugMode: 'false',
  });
  expect(screen.getByText('Orvo')).toBeTruthy();
  expect(getFrame().uri).toContain(`${site}/help`);
});

test('a tab shows the account button on its first page, even if there is history', async () => {
  renderInApp(<EmbeddedWebView url="/protect" testID="protect" activateGoBackButton />);
  const { goTo } = await playWebPage();
  goTo(`${site}/protect/devices`);
  expect(screen.getByLabelText(backButton)).toBeTruthy();
  goTo(`${site}/protect/`);
  expect(screen.getByTestId('account-management-button')).toBeTruthy();
});

test('a tab without an address shows an error', () => {
  renderInApp(<EmbeddedWebView title="Protect" url="" testID="protect" />);
  expect(screen.getByTestId('error-screen-layout')).toBeTruthy();
  expect(screen.getByText('Protect')).toBeTruthy();
});
