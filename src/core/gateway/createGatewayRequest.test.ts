import type { LogItem } from 'core/logger/useLogger';
import { setupStore } from 'core/store';
import { setAuth } from 'core/store/authSlice';
import { noop } from 'helpers/values';
import { answerFetch } from '../../../stand-in/answerFetch';
import { createStandIn } from '../../../stand-in/createStandIn';
import type { Fault } from '../../../stand-in/faults';
import { createGatewayRequest } from './createGatewayRequest';

const standIn = createStandIn();
answerFetch(standIn);
afterEach(standIn.faults.clear);

const store = setupStore();
const { accessToken } = standIn.sessions.issue('amara');
store.dispatch(setAuth({ oAuth2Tokens: { accessToken } }));

const query = 'query Roles { me { userRoles } }';

type Options = Partial<Parameters<typeof createGatewayRequest>[0]>;

function ask(options?: Options) {
  const logged: LogItem[] = [];
  const logger = {
    info: noop,
    warn: noop,
    error: (item: LogItem) => logged.push(item),
    forceFlush: noop,
  };
  const { dispatch } = store;
  const request = createGatewayRequest({
    query,
    ...store.getState(),
    dispatch,
    logger,
    ...options,
  });
  return { answer: request(), logged };
}

const spill = () => {
  throw new Error(`Cannot store Bearer ${accessToken}`);
};
const stranger = { tokens: null, oAuth2Tokens: { accessToken: 'forged' }, profileId: null };

test.each<[string, string, Fault, Options]>([
  ['a late answer', 'app.axios.timeout_error', { delay: 200 }, { timeout: 20 }],
  ['a token nobody knows', 'app.vantor.unauthenticated_error', {}, { auth: stranger }],
  ['a 401 without the fixed text', 'app.vantor.axios.network_error', { status: 401 }, {}],
  ['a lost connection', 'app.vantor.axios.network_error', { drop: true }, {}],
  [
    'an empty list of errors, to a caller who takes none',
    'app.axios.error.unknown',
    { status: 200, body: { errors: [] } },
    { throwOnError: true },
  ],
  ['a failure of our own', 'app.axios.error.unknown', {}, { dispatch: spill }],
])('%s is logged as %s', async (_, key, fault, options) => {
  standIn.faults.set('gateway', fault);
  const errorCallback = jest.fn();
  const { answer, logged } = ask({ ...options, errorCallback });

  const failure = await answer.catch((thrown) => thrown);
  expect(errorCallback).toHaveBeenCalledWith(failure);
  expect(logged.at(-1)).toMatchObject({ key, custom: { operationName: 'query Roles' } });
  expect(JSON.stringify(logged)).not.toContain(accessToken);
});

test('half an answer is logged and handed on', async () => {
  const errors = [{ callId: '1', sessionId: '2', message: 'No roles today' }, {}];
  standIn.faults.set('gateway', { status: 200, body: { data: { me: null }, errors } });
  const { answer, logged } = ask();

  expect(await answer).toEqual({ me: null });
  expect(logged).toMatchObject([
    { key: 'app.vantor.success.errors', custom: { vantorErrorCount: 1 } },
  ]);
});

test('without a token nothing is sent', async () => {
  const errorCallback = jest.fn();
  const { answer } = ask({
    auth: { tokens: null, oAuth2Tokens: null, profileId: null },
    errorCallback,
  });
  await expect(answer).rejects.toThrow('No token provided, so cannot execute request');
  expect(errorCallback).not.toHaveBeenCalled();
});
