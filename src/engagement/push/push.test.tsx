import { createHmac } from 'node:crypto';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type AirshipContextValue, useAirshipContext } from 'core/push/useAirshipContext';
import { endSignIn } from 'core/session/currentSignIn';
import { useAppSelector } from 'core/store';
import { setAuth } from 'core/store/authSlice';
import { setUser } from 'core/store/userSlice';
import { ScreenHeader } from 'design/frames/ScreenHeader';
import { useFireInitialDeeplink } from 'engagement/push/useFireInitialDeeplink';
import { ScreenNames } from 'helpers/screens';
import { changeAppState } from 'platform/appState/memory';
import { device } from 'platform/device';
import { incomingAddresses } from 'platform/incomingAddresses/memory';
import { openPushMessage, push } from 'platform/push/simulated';
import { recorder } from 'platform/simulation/recorder';
import { stored } from 'platform/storage/memory';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { DeepLinkHandlerContext } from 'webPages/links/useDeepLinkHandler';
import { NotificationPrompt } from '../notifications/NotificationPrompt';
import { AirshipProvider } from './AirshipProvider';
import { initialiseUrbanAirship } from './initialiseUrbanAirship';
import { TranscommsTags } from './TranscommsTags';
import { useAirshipCleanup } from './useAirshipCleanup';
import { useAirshipMessageDeeplinkListener } from './useAirshipMessageDeeplinkListener';

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  stored.clear();
  recorder.clear();
});

test.each([
  ['android', '12', ['setUserNotificationsEnabled', 'setAutoLaunchDefaultMessageCenter']],
  ['android', '13', ['setAutoLaunchDefaultMessageCenter']],
  ['android', '8.1.0', ['setAutoLaunchDefaultMessageCenter']],
  [
    'ios',
    '12',
    [
      'setAutobadgeEnabled',
      'setAutoLaunchDefaultMessageCenter',
      'setForegroundPresentationOptions',
    ],
  ],
] as const)('starts the push service on %s %s', async (os, systemVersion, steps) => {
  jest.replaceProperty(device, 'os', os);
  jest.replaceProperty(device, 'systemVersion', systemVersion);
  renderInApp(null);
  initialiseUrbanAirship();
  await settle();
  expect(recorder.read('push').map(({ what }) => what)).toEqual(['takeOff', ...steps]);
});

let context: AirshipContextValue;
let cleanup: () => void;

function Tabs() {
  useFireInitialDeeplink();
  useAirshipMessageDeeplinkListener();
  return <Text>Tabs</Text>;
}

function SignInGate() {
  context = useAirshipContext();
  cleanup = useAirshipCleanup();
  const isSignedIn = useAppSelector(({ user }) => user.isAuthenticated);
  return (
    isSignedIn && (
      <NotificationPrompt>
        <Tabs />
      </NotificationPrompt>
    )
  );
}

describe('AirshipProvider', () => {
  function start() {
    stored.set('push_notifications_skipped', 'true');
    const follow = jest.fn();
    const { store, unhandledActions } = renderInApp(
      <AirshipProvider>
        <DeepLinkHandlerContext value={follow}>
          <SignInGate />
        </DeepLinkHandlerContext>
      </AirshipProvider>,
      { user: { isAuthenticated: false } },
    );
    async function setSignedIn(isAuthenticated: boolean) {
      act(() => void store.dispatch(setUser({ isAuthenticated })));
      if (isAuthenticated) await screen.findByText('Tabs');
    }
    return { follow, setSignedIn, unhandledActions };
  }

  test('opens each link once, whether it arrives before or after the sign-in', async () => {
    const { follow, setSignedIn } = start();
    openPushMessage({ deepLink: 'replaced' });
    openPushMessage({ deepLink: 'early' });
    await setSignedIn(true);
    openPushMessage({ deepLink: 'in use' });

    await setSignedIn(false);
    await setSignedIn(true);
    await setSignedIn(false);
    openPushMessage({ deepLink: 'after a sign-out' });
    await setSignedIn(true);
    await setSignedIn(false);
    openPushMessage({ deepLink: 'replaced by a link from elsewhere' });
    incomingAddresses.send('vedezozaz://app/tab/tv');
    await setSignedIn(true);
    expect(follow.mock.calls.flat()).toEqual(['early', 'in use', 'after a sign-out']);
  });

  test('opens a message once, even if it arrives before the sign-in, and replaces an older link', async () => {
    const { follow, setSignedIn, unhandledActions } = start();
    openPushMessage({ deepLink: 'replaced' });
    openPushMessage({ messageId: 'welcome' });
    await setSignedIn(true);
    await waitFor(() => expect(unhandledActions).toHaveLength(1));
    openPushMessage({ messageId: 'welcome' });
    await waitFor(() => expect(unhandledActions).toHaveLength(2));

    await setSignedIn(false);
    await setSignedIn(true);
    await settle();
    const account = { name: ScreenNames.ACCOUNT_MANAGEMENT_NAVIGATOR };
    const opened = { routes: [{ name: ScreenNames.TAB_NAVIGATOR }, account] };
    expect(unhandledActions).toMatchObject([opened, opened]);
    expect(follow).not.toHaveBeenCalled();
  });

  test('a sign-out hands on a waiting link and clears the token, so the token is derived from the party id again', async () => {
    const { follow } = start();
    openPushMessage({ deepLink: 'waiting' });
    context.setUaUserToken('held');
    expect(await context.getUaUserToken()).toBe('held');

    cleanup();
    await settle();
    expect(context.getPushDeeplinkUrl()).toBeUndefined();
    expect(follow.mock.calls).toEqual([['waiting']]);
    expect(recorder.read('push', 'setBadgeNumber')).toMatchObject([{ details: 0 }]);
    expect(await context.getUaUserToken()).toBe(
      createHmac('sha256', 'stand-in').update('party-amara').digest('hex'),
    );
  });
});

function Messages() {
  useAirshipMessageDeeplinkListener();
  return null;
}

function Draft() {
  const [text, setText] = useState('');
  return <TextInput value={text} onChangeText={setText} />;
}

test('a message opens above the tabs, which stay as the customer has left them', async () => {
  const tabs = { name: ScreenNames.TAB_NAVIGATOR };
  const account = ScreenNames.ACCOUNT_MANAGEMENT_NAVIGATOR;
  const { navigation } = renderInApp(
    <AirshipProvider>
      <Messages />
    </AirshipProvider>,
    { routes: [{ ...tabs, component: Draft }, { name: account }], opens: tabs },
  );
  fireEvent.changeText(screen.getByDisplayValue(''), 'Half of');
  openPushMessage({ messageId: 'welcome' });
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(account));
  act(() => navigation.goBack());
  expect(screen.getByDisplayValue('Half of')).toBeVisible();
  expect(navigation.canGoBack()).toBe(false);
});

test('clears the badge when a screen opens, and each time the customer returns to the app', () => {
  renderInApp(
    <AirshipProvider>
      <ScreenHeader />
    </AirshipProvider>,
  );
  const getCount = () => recorder.read('push', 'setBadgeNumber').length;
  expect(getCount()).toBe(1);
  act(() => changeAppState(false));
  expect(getCount()).toBe(1);
  act(() => changeAppState(true));
  expect(getCount()).toBe(2);
});

describe('tags', () => {
  function start() {
    const app = renderInApp(<TranscommsTags />);
    const tokens = { partyID: 'party-amara', airshipUserId: 'contact-amara' };
    act(() => void app.store.dispatch(setAuth({ tokens })));
    return app;
  }

  test('adds one for each account, even if the contact cannot be registered', async () => {
    jest.spyOn(push, 'identify').mockRejectedValue(new Error('Down'));
    const { standIn, persona } = start();
    const transcomms = persona.me.billingAccount?.map(({ accountNumber }) =>
      createHmac('md5', 'stand-in').update(`party-amara${accountNumber}`).digest('hex'),
    );
    await waitFor(() => expect(standIn.push.list()).toEqual([{ tags: { transcomms } }]));
  });

  test('adds none after a sign-out', async () => {
    const identify = jest.spyOn(push, 'identify').mockImplementation(async () => endSignIn());
    start();
    await waitFor(() => expect(identify).toHaveBeenCalled());
    await settle();
    expect(recorder.read('push', 'addTags')).toEqual([]);
  });
});
