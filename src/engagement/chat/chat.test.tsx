import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ChatContextValue, useChatContext } from 'core/chat/useChatContext';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { endSignIn } from 'core/session/currentSignIn';
import { OAuth2Context, useOAuth2 } from 'core/session/useOAuth2';
import { clearAuth, setAuth } from 'core/store/authSlice';
import { ScreenNames } from 'helpers/screens';
import { changeAppState } from 'platform/appState/memory';
import { chat } from 'platform/chat';
import { recorder } from 'platform/simulation/recorder';
import { stored } from 'platform/storage/memory';
import { openedInBrowser } from 'platform/systemBrowser/memory';
import type { PropsWithChildren } from 'react';
import { AccessibilityInfo, Text } from 'react-native';
import { answerAlert } from 'testing/answerAlert';
import { renderInApp } from 'testing/renderInApp';
import { ChatProvider } from './ChatProvider';
import { chatCleanUp } from './chatCleanUp';
import { LivePersonProvider } from './LivePersonProvider';
import { useHasActiveConversation } from './useHasActiveConversation';
import { useLivePerson } from './useLivePerson';
import { ChatWindow } from './window/ChatWindow';

let tools: ChatContextValue & ReturnType<typeof useLivePerson>;
let renewToken: () => Promise<undefined>;

function Home() {
  tools = { ...useChatContext(), ...useLivePerson() };
  const { hasActiveConversation } = useHasActiveConversation();
  const { isSuccess } = useUserProfileQuery({});
  return isSuccess && <Text>{hasActiveConversation ? 'Tile' : 'No tile'}</Text>;
}

const SignedIn = ({ children }: PropsWithChildren) => (
  <OAuth2Context value={{ ...useOAuth2(), refresh: () => renewToken() }}>{children}</OAuth2Context>
);

async function start() {
  const emitEvent = jest.fn();
  const app = renderInApp(
    <LivePersonProvider>
      <SignedIn>
        <ChatProvider>
          <Home />
        </ChatProvider>
      </SignedIn>
    </LivePersonProvider>,
    {
      spies: { emitEvent },
      routes: [{ name: ScreenNames.CHAT_WINDOW, component: ChatWindow }],
    },
  );
  await screen.findByText('No tile');
  return {
    ...app,
    emitEvent,
    errors: () =>
      emitEvent.mock.calls
        .map(([name]) => name)
        .filter((name) => /live-person.*(error|cannot-run)/.test(name)),
    signOut() {
      endSignIn();
      app.store.dispatch(clearAuth());
      tools.logout();
    },
  };
}

const open = () => act(() => tools.openConversationWithEngagement({ entryPoint: 'help' }));
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 100)));

async function write(text: string) {
  fireEvent.changeText(await screen.findByLabelText('Your message'), text);
  fireEvent.press(screen.getByText('Send'));
}

afterEach(async () => {
  jest.restoreAllMocks();
  await act(chatCleanUp.run);
  stored.clear();
  recorder.clear();
});

test('requests the consumer id only once, and announces the agent’s messages', async () => {
  const { store, standIn } = await start();
  await open();
  expect(store.getState().auth.profileId).toBe('profile-amara');
  act(chat.window.close);

  standIn.faults.set('gateway', { status: 503 });
  await open();
  await screen.findByText(/Hi Amara/);
  standIn.chat.direct('amara', { text: 'Are you there?' });
  await screen.findByText('Are you there?');
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith('Are you there?');
});

test.each([
  ['no token', 'chat', { status: 200, when: '/token' }, 'generate-auth-token'],
  ['a failed token request', 'chat', { status: 503, when: '/token' }, 'generate-auth-token'],
  ['a failed profile request', 'gateway', { status: 503 }, 'generate-consumer-id'],
  [
    'a service that is down',
    'chat',
    { status: 503, when: '/open' },
    'open-conversation-with-engagement',
  ],
])(
  'with %s, no window opens, and the reported error contains no token',
  async (_, service, fault, error) => {
    const { standIn, store, errors, emitEvent } = await start();
    standIn.faults.set(service, fault);
    await open();

    expect(chat.window.getShown()).toBeUndefined();
    expect(errors()).toEqual([`app.live-person.${error}.error`]);
    const events = JSON.stringify(emitEvent.mock.calls);
    expect(events).not.toContain(store.getState().auth.oAuth2Tokens?.accessToken);
    expect(events).not.toContain('Bearer');
  },
);

test('a sign-out also logs out of a chat service that failed to start', async () => {
  jest.spyOn(chat, 'initialize').mockRejectedValue(new Error('No kit'));
  const { errors, signOut } = await start();
  await open();
  expect(errors()).toEqual(['app.live-person.open-conversation-with-engagement.cannot-run']);
  act(signOut);
  await waitFor(() => expect(recorder.read('chat', 'logout')).toHaveLength(1));
});

test('sends a message after renewing an expired token', async () => {
  const { standIn } = await start();
  await open();
  standIn.faults.set('chat', { status: 401, when: '/send', times: 1 });
  await write('Hello');
  await screen.findByText('Tile', { includeHiddenElements: true });
  expect(recorder.read('chat', 'reconnect')).toHaveLength(1);
  expect(screen.queryByText('Not sent. Try again')).toBeNull();
});

test.each([
  ['returns to the open chat', () => act(() => renewToken())],
  ['opens the chat again at once', () => open()],
])('a customer who %s after an hour sees what the agent has written', async (_, comeBack) => {
  const { standIn, store, errors } = await start();
  await open();
  const { accessToken = '', refreshToken } = store.getState().auth.oAuth2Tokens ?? {};
  const setToken = (token: string, expiry: number) => {
    const accessTokenExpirationDate = new Date(expiry).toISOString();
    store.dispatch(setAuth({ oAuth2Tokens: { accessToken: token, accessTokenExpirationDate } }));
  };
  renewToken = async () => {
    const grant = standIn.sessions.renew(refreshToken ?? '');
    if (grant) setToken(grant.accessToken, Date.now() + 1000 * grant.expiresInSeconds);
    return undefined;
  };

  standIn.sessions.expireAccessTokens();
  act(() => setToken(accessToken, Date.now()));
  standIn.chat.direct('amara', { expireToken: true, text: 'Are you there?' });
  act(() => changeAppState(true));
  await settle();
  await comeBack();
  expect(await screen.findByText('Are you there?')).toBeOnTheScreen();
  expect(errors()).toEqual([]);
});

test('refetches what the customer may change behind a link from the agent', async () => {
  const { queryClient } = await start();
  await open();
  await write('How do I pay my bill?');
  fireEvent.press(await screen.findByRole('link'));
  answerAlert('Continue');
  await waitFor(() => expect(openedInBrowser).toEqual(['https://www.orvo.example/bill']));
  expect(queryClient.getQueryState(useUserProfileQuery.getKey({}))?.isInvalidated).toBe(true);
});

test('sends the text that the keyboard corrects at the moment of sending', async () => {
  await start();
  await open();
  const field = await screen.findByLabelText('Your message');
  fireEvent.changeText(field, 'My hub is rde');
  // Phones report both events at once, so the app does not render in between.
  act(() => {
    fireEvent.changeText(field, 'My hub is red');
    fireEvent(field, 'submitEditing');
  });

  expect(await screen.findByText('My hub is red')).toBeOnTheScreen();
  expect(field.props.value).toBe('');
});

test('does not retry forever if the service rejects every token', async () => {
  const { standIn, errors } = await start();
  await open();
  standIn.faults.set('chat', { status: 401, when: 'isReading' });
  await write('Hello');
  await screen.findByText('Not sent. Try again');
  await settle();
  expect(errors()).toEqual(['app.live-person.reconnect.error']);
});

test('a sign-out closes the window, and removes the tile, the unread count and the conversation', async () => {
  const { store, standIn, signOut, navigation } = await start();
  await open();
  act(chat.window.close);
  standIn.chat.direct('amara', { text: 'Are you there?' });
  act(() => changeAppState(true));
  await waitFor(() => expect(store.getState().ui.livePerson.unreadMessagesCount).toBe(1));
  await act(() =>
    chat.openConversationWithEngagement({
      consumerID: 'profile-amara',
      engagementAttributes: [],
      entryPoints: [],
    }),
  );
  act(() => navigation.dispatch(CommonActions.navigate(ScreenNames.CHAT_WINDOW)));
  await screen.findByText('Are you there?');

  act(signOut);
  await settle();
  expect(screen.queryByText('Are you there?')).toBeNull();
  expect(store.getState().ui.livePerson).toEqual({
    hasActiveConversation: false,
    unreadMessagesCount: 0,
  });
  expect(await chat.hasActiveConversation()).toBe(false);
});

test.each([
  ['chat token', 'chat', '/token', 0],
  ['consumer id', 'gateway', 'profileID', 1],
  ['conversation', 'chat', '/open', 1],
])('ignores a %s that arrives after the sign-out', async (_, service, when, tokensTaken) => {
  const { standIn, store, signOut } = await start();
  standIn.faults.set(service, { delay: 600, when, times: 1 });
  await act(async () => {
    const opening = tools.openConversationWithEngagement({ entryPoint: 'help' });
    while (service in standIn.faults.list()) await new Promise((resolve) => setTimeout(resolve, 5));
    signOut();
    await opening;
  });

  expect(recorder.read('chat', 'setAuth')).toHaveLength(tokensTaken);
  expect(store.getState().auth.profileId).toBeNull();
  expect(chat.window.getShown()).toBeUndefined();
  expect(stored.has('chat-conversation')).toBe(false);
});

test('opens no conversation until the last customer has been logged out', async () => {
  const logout = jest.spyOn(chat, 'logout').mockRejectedValue(new Error('Down'));
  const { errors } = await start();
  act(tools.logout);
  await open();
  expect(errors()).toEqual([
    'app.live-person.logout.error',
    'app.live-person.set-auth-token.error',
  ]);

  logout.mockRestore();
  await open();
  expect(
    recorder
      .read('chat')
      .map(({ what }) => what)
      .slice(-3),
  ).toEqual(['logout', 'setAuth', 'openConversationWithEngagement']);
});

test('passes on no chat token if its customer signs out while the last one is being logged out', async () => {
  const { signOut } = await start();
  let finishLogout = () => {};
  const lastLogout = new Promise<void>((resolve) => {
    finishLogout = resolve;
  });
  jest.spyOn(chat, 'logout').mockReturnValueOnce(lastLogout);
  act(tools.logout);
  const opening = open();
  await settle();
  act(signOut);
  finishLogout();
  await opening;
  expect(recorder.read('chat', 'setAuth')).toEqual([]);
});
