import axios, { AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';
import { getGSMSessionId, setAndSyncSessionId } from 'core/gateway/setAndSyncSessionId';
import { endSignIn } from 'core/session/currentSignIn';
import { setAuth, setGsmSessionId } from 'core/store/authSlice';
import { getIsSessionExpired } from 'core/store/getIsSessionExpired';
import { journeyIntent, type SessionContext } from 'core/store/sessionContexts';
import { setupStore } from 'core/store/setupStore';
import { updateSessionContexts } from 'core/store/userSlice';
import { startJourney } from './startJourney';

const cookie = (id: string) => `a=1; __Secure-orvoCEdtsid=${id}; Path=/`;
const seconds = () => Math.floor(Date.now() / 1000);

test.each<[string, unknown, string | undefined]>([
  ['one text', cookie('S1'), 'S1'],
  ['a list of strings', ['b=2; Path=/', cookie('S1')], 'S1'],
  ['an empty session', cookie(''), undefined],
  ['another cookie', 'b=2', undefined],
  ['no cookie', undefined, undefined],
])('reads the session from %s', (_, setCookie, id) => {
  expect(getGSMSessionId(setCookie)?.id).toBe(id);
});

test.each([
  ['half an hour old', { gsmSessionId: 'S', gsmSessionIdLastUpdated: 10_000 - 1800 }, false],
  ['a second older', { gsmSessionId: 'S', gsmSessionIdLastUpdated: 10_000 - 1801 }, true],
  ['never seen', { gsmSessionId: 'S', gsmSessionIdLastUpdated: 0 }, true],
  ['unknown', { gsmSessionIdLastUpdated: 10_000 }, true],
])('whether a session has expired if it is %s', (_, session, isExpired) => {
  jest.spyOn(Date, 'now').mockReturnValueOnce(10_000_000);
  expect(getIsSessionExpired(session)).toBe(isExpired);
  jest.restoreAllMocks();
});

function openStore(gsmSessionId = 'S1') {
  const store = setupStore();
  store.dispatch(setAuth({ oAuth2Tokens: { accessToken: 'A' } }));
  store.dispatch(setGsmSessionId({ id: gsmSessionId, lastUpdated: seconds() - 60 }));
  store.dispatch(updateSessionContexts({ 'my-orvo-tv': {} }));
  return store;
}

test.each([
  ['keeps the contexts while the session continues', 'S1', 'S1', 'S1', true],
  ['clears the contexts when the gateway starts a new session', 'S1', 'S2', 'S2', false],
  ['ignores a late response with the id of an earlier session', 'S0', 'S0', 'S1', true],
  ['keeps the contexts if a late response has the current session id', 'S0', 'S1', 'S1', true],
])('%s', (_, sent, answered, held, keepsContexts) => {
  const store = openStore('S1');
  const headers = new AxiosHeaders({ 'Set-Cookie': cookie(answered) });

  setAndSyncSessionId(headers, store.dispatch, sent);

  const { auth, user } = store.getState();
  expect(auth.gsmSessionId).toBe(held);
  expect('my-orvo-tv' in user.sessionContexts).toBe(keepsContexts);
});

describe('starting a journey', () => {
  const send = jest.fn<
    Promise<{ sessionId: string; errors?: unknown[] }>,
    [InternalAxiosRequestConfig]
  >();

  beforeEach(() => {
    send.mockReset();
    axios.defaults.adapter = async (config) => {
      const { sessionId, errors } = await send(config);
      const start = { sessionId, intent: { locale: 'en-GB' } };
      return {
        data: { data: { sales: { journeyManagement: { start } } }, errors },
        status: 200,
        statusText: '',
        headers: { 'set-cookie': [cookie(sessionId)] },
        config,
      };
    };
  });

  const journey = (context: SessionContext) =>
    startJourney({ context, intent: journeyIntent.vendra });

  test('reuses an open journey without a request', async () => {
    const store = openStore();
    const { sessionContexts } = store.getState().user;
    const started = await store.dispatch(journey('my-orvo-tv')).unwrap();
    expect(started).toMatchObject({
      existingSession: true,
      result: { sales: { journeyManagement: { start: { sessionId: 'S1' } } } },
    });
    expect(send).not.toHaveBeenCalled();
    expect(store.getState().user.sessionContexts).toBe(sessionContexts);
  });

  test.each<[SessionContext, string | undefined]>([
    ['default', undefined],
    ['catalogue-details', 'catalogue-details'],
  ])('opens the context "%s" and closes the others', async (context, header) => {
    send.mockResolvedValue({ sessionId: 'S1' });
    const store = openStore();
    await store.dispatch(journey(context)).unwrap();
    expect(store.getState().user.sessionContexts).toEqual({ [context]: {} });
    expect(send.mock.lastCall?.[0].headers.get('Orvo-Session-Context')).toBe(header);
  });

  test.each<[string, (store: ReturnType<typeof openStore>) => void]>([
    [
      'the session has changed in the meantime',
      (store) => store.dispatch(setGsmSessionId({ id: 'S2', lastUpdated: seconds() })),
    ],
    ['the customer has signed out in the meantime', endSignIn],
  ])('stores nothing if %s', async (_, happen) => {
    const store = openStore();
    send.mockImplementation(async () => {
      happen(store);
      return { sessionId: 'S1' };
    });
    await store.dispatch(journey('default'));
    expect(store.getState().user.sessionContexts).toEqual({ 'my-orvo-tv': {} });
  });

  test('rejects with the reason if the gateway returns errors', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    send.mockResolvedValue({ sessionId: 'S2', errors: [{ message: 'No' }] });
    const store = openStore();
    await expect(store.dispatch(journey('default')).unwrap()).rejects.toBe(
      'Errors occurred during GQL request',
    );
    expect(store.getState().auth.gsmSessionId).toBe('S1');
  });
});
