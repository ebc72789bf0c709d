import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RouteStack } from 'design/navigation';
import { SplashContext } from 'design/splash/SplashContext';
import { navigateToAppStore } from 'engagement/appUpdate/navigateToAppStore';
import { ScreenNames } from 'helpers/screens';
import { remoteValues } from 'platform/remoteConfig/memory';
import { type PropsWithChildren, type ReactElement, useState } from 'react';
import { BackHandler, Modal, Text } from 'react-native';
import { backPress } from 'testing/backPress';
import { type Options, renderInApp } from 'testing/renderInApp';
import { OneTimeHighlightBottomSheet } from './OneTimeHighlightBottomSheet';
import { OneTimeHighlightCarousel } from './OneTimeHighlightCarousel';
import { openHighlight } from './openHighlight';
import { useSuggestedUpgrade } from './useSuggestedUpgrade';

jest.mock('engagement/appUpdate/navigateToAppStore');

const sheets = [
  { name: ScreenNames.ONE_TIME_HIGHLIGHT_BOTTOM_SHEET, component: OneTimeHighlightBottomSheet },
  { name: ScreenNames.ONE_TIME_HIGHLIGHT_CAROUSEL, component: OneTimeHighlightCarousel },
];
const Sheets = () => <RouteStack routes={sheets} screenOptions={{ animation: 'none' }} />;

function Hub() {
  useSuggestedUpgrade();
  return null;
}

function showHub(settings: object, options?: Options) {
  Object.assign(remoteValues, {
    one_time_highlight: JSON.stringify({ home: ['suggestedUpgrade'], broadband: ['renameDevice'] }),
    suggest_app_update: true,
    feature_flag_enable_automatic_update_prompt: true,
    minimum_accepted_version: '999.0.0',
    ...settings,
  });
  const routes = [
    { name: ScreenNames.DYNAMIC_HEIGHT_MODAL_NAVIGATOR, component: Sheets },
    { name: ScreenNames.DYNAMIC_WEBVIEW },
  ];
  const { store, navigation } = renderInApp(<Hub />, { ...options, routes });
  return {
    navigation,
    getViewed: () => store.getState().appStatus.userInteractions.oneTimeHighlight,
    isOnHub: () => navigation.getCurrentRoute()?.name === 'test.screen',
  };
}

const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

test('leads customers with an old version to the store, and does not suggest it again', async () => {
  const { getViewed, isOnHub } = showHub({});
  fireEvent.press(await screen.findByText('Update now'));
  expect(navigateToAppStore).toHaveBeenCalledTimes(1);
  expect(getViewed()).toContain('suggestedUpgrade');
  await waitFor(() => expect(isOnHub()).toBe(true));
});

test('does not cover a page that a link has opened, but waits for the hub', async () => {
  const page = { name: ScreenNames.DYNAMIC_WEBVIEW };
  const { navigation } = showHub({}, { opens: page });
  await pause();
  expect(navigation.getCurrentRoute()).toMatchObject(page);
  act(() => navigation.goBack());
  expect(await screen.findByText('Update now')).toBeVisible();
});

function Splash({ children }: PropsWithChildren) {
  const [isShown, setIsShown] = useState(true);
  return (
    <SplashContext value={isShown}>
      {children}
      {isShown && <Text onPress={() => setIsShown(false)}>The logo</Text>}
    </SplashContext>
  );
}

test('does not open before the splash has gone, because the link of a push message opens then', async () => {
  const surround = (screens: ReactElement) => <Splash>{screens}</Splash>;
  const { navigation, getViewed, isOnHub } = showHub({}, { surround });
  await pause();
  expect(isOnHub()).toBe(true);

  act(() => {
    fireEvent.press(screen.getByText('The logo'));
    navigation.navigate(ScreenNames.DYNAMIC_WEBVIEW);
  });
  await pause();
  act(() => navigation.dispatch(StackActions.popToTop()));
  expect(getViewed()).toBeUndefined();
  expect(await screen.findByText('Update now')).toBeVisible();
});

type BackListener = jest.SpiedFunction<typeof BackHandler.addEventListener>;

test.each([
  ['its button', () => fireEvent.press(screen.getByText('Not now'))],
  ['the cross', () => fireEvent.press(screen.getByTestId('close-modal-button'))],
  [
    'Android’s back button',
    // React Native calls the latest listener first.
    ({ mock }: BackListener) => act(() => void mock.calls.at(-1)?.[1](backPress)),
  ],
])('closing the sheet with %s counts as having seen it', async (_, close) => {
  const addBackListener = jest.spyOn(BackHandler, 'addEventListener');
  const { getViewed, isOnHub } = showHub({});
  await screen.findByText('Update now');
  close(addBackListener);
  await waitFor(() => expect(isOnHub()).toBe(true));
  expect(getViewed()).toContain('suggestedUpgrade');
});

test.each([
  ['the switch is off', { suggest_app_update: false }],
  ['the version is new enough', { minimum_accepted_version: '0.0.1' }],
  ['another highlight comes first', { one_time_highlight: '{"home":["a","suggestedUpgrade"]}' }],
])('suggests no update when %s', async (_, settings) => {
  const { isOnHub } = showHub(settings);
  await pause();
  expect(isOnHub()).toBe(true);
});

test('replaces the sheet with the slides, so that closing them leads to the hub', async () => {
  const { navigation, getViewed, isOnHub } = showHub({ suggest_app_update: false });
  act(() => openHighlight(navigation, 'renameDevice'));
  fireEvent.press(await screen.findByText('Show me how'));
  expect(await screen.findAllByTestId('renameDevice-heading')).toHaveLength(2);

  // A link opens a page above the slides. iPhones then report that their modal has closed.
  act(() => navigation.navigate(ScreenNames.DYNAMIC_WEBVIEW));
  expect(screen.queryByText('Got it')).toBeNull();
  act(() => screen.UNSAFE_getByType(Modal).props.onDismiss());
  expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.DYNAMIC_WEBVIEW);
  act(() => navigation.goBack());

  fireEvent.press(screen.getByText('Got it'));
  await waitFor(() => expect(isOnHub()).toBe(true));
  expect(getViewed()).toContain('renameDevice');
});
