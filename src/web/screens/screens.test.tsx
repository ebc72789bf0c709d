import { fireEvent, screen } from '@testing-library/react-native';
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
const arrow = 'Back to previous';

type Screen = typeof WebViewModal | typeof WebViewScreen | typeof DynamicWebViewScreen;

async function open(component: Screen, params: object) {
  const trackScreen = jest.fn();
  const app = renderInApp(null, {
    routes: [{ name, component }],
    opens: { name, params },
    hears: { trackScreen },
  });
  return { ...app, ...(await playWebPage()), trackScreen };
}

beforeEach(() => {
  allowSite();
  frameCommands.length = 0;
});

test('a modal shows its arrow while there is a page behind, and counts the view', async () => {
  const { goTo, trackScreen } = await open(WebViewModal, {
    url: '/offers?code=1',
    testID: 'offers',
  });
  expect(screen.queryByLabelText(arrow)).toBeNull();
  goTo(`${site}/bill`);
  fireEvent.press(screen.getByLabelText(arrow));
  expect(frameCommands).toEqual(['goBack']);
  goTo(`${site}/offers`, { canGoBack: false });
  expect(screen.queryByLabelText(arrow)).toBeNull();
  expect(trackScreen.mock.calls).toEqual([['webview-offers', { url: `${site}/offers?code=CODE` }]]);
});

test.each([
  ['a modal that is not the first screen', WebViewModal],
  ['a screen of a hub', WebViewScreen],
])('on the first page the arrow leaves %s', async (_, component) => {
  const { navigation } = await open(component, { url: '/help', isFirstScreen: 'false' });
  fireEvent.press(screen.getByLabelText(arrow));
  expect(navigation.getCurrentRoute()?.name).toBe('test.screen');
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

test('a button opens its page in the modal', async () => {
  renderInApp(<Offer />, { routes: [{ name, component: WebViewModal }] });
  fireEvent.press(screen.getByText('See more'));
  expect((await playWebPage()).getFrame().uri).toContain(`${site}/offers`);
  expect(screen.getByTestId('loading-animation-text')).toBeTruthy();
});

test('whoever opened the modal learns of a purchase', async () => {
  const hasPurchasedZELTRef = { current: false };
  const params = { url: '/lumira', shouldMonitorZELTPurchase: 'true', hasPurchasedZELTRef };
  (await open(WebViewModal, params)).goTo(`${site}/lumira/buy/confirmation`);
  expect(hasPurchasedZELTRef.current).toBe(true);
});

test('a link without a title gets the operator’s name, and "false" switches nothing on', async () => {
  const { getFrame } = await open(DynamicWebViewScreen, {
    actionURL: '/help',
    isDebugMode: 'false',
  });
  expect(screen.getByText('Orvo')).toBeTruthy();
  expect(getFrame().uri).toContain(`${site}/help`);
});

test('a tab offers the account on its first page, whatever lies behind that', async () => {
  renderInApp(<EmbeddedWebView url="/protect" testID="protect" activateGoBackButton />);
  const { goTo } = await playWebPage();
  goTo(`${site}/protect/devices`);
  expect(screen.getByLabelText(arrow)).toBeTruthy();
  goTo(`${site}/protect/`);
  expect(screen.getByTestId('account-management-button')).toBeTruthy();
});

test('a tab without an address says that something is wrong', () => {
  renderInApp(<EmbeddedWebView title="Protect" url="" testID="protect" />);
  expect(screen.getByTestId('error-screen-layout')).toBeTruthy();
  expect(screen.getByText('Protect')).toBeTruthy();
});
