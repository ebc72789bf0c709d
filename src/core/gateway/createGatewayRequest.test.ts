import { type LogItem, noopLogger } from 'core/logger/useLogger';
import { setupStore } from 'core/store';
import { setAuth } from 'core/store/authSlice';
import { buildSettings } from 'platform/buildSettings';
import { storage } from 'platform/storage';
import { answerFetch } from '../../../stand-in/answerFetch';
import { createStandIn } from '../../../stand-in/createStandIn';
import type { Fault } from '../../../stand-in/faults';
import { createGatewayRequest } from './createGatewayRequest';

const standIn = createStandIn();
const asked = answerFetch(standIn);
afterEach(standIn.faults.clear);

const store = setupStore();
const { accessToken } = standIn.sessions.issue('amara');
store.dispatch(setAuth({ oAuth2Tokens: { accessToken } }));

const query = 'query Roles { me { userRoles } }';

type Options = Partial<Parameters<typeof createGatewayRequest>[0]>;

function ask(options?: Options) {
  const logged: LogItem[] = [];
  const logger = { ...noopLogger, error: (item: LogItem) => logged.push(item) };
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

test('half an answer is logged, and handed on to whoever takes it', async () => {
  const errors = [{ callId: '1', sessionId: '2', message: 'No roles today' }, {}];
  standIn.faults.set('gateway', { status: 200, body: { data: { me: null }, errors } });
  const custom = { vantorErrorCount: 1 };

  const lenient = ask();
  expect(await lenient.answer).toEqual({ me: null });
  expect(lenient.logged).toMatchObject([{ key: 'app.vantor.success.errors', custom }]);

  const strict = ask({ throwOnError: true });
  await expect(strict.answer).rejects.toMatchObject({ name: 'VanTorError', errors, query });
  expect(strict.logged).toMatchObject([
    { key: 'app.vantor.success.errors', custom },
    { key: 'app.axios.error.unknown', custom },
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

test.each([
  ['a refused replay is not tried again', [401], 2],
  ['only the number asks for a new token', ['401'], 1],
])('%s', async (_, errorCodes, requests) => {
  const body = { data: null, errors: [{ cause: { errorCodes } }] };
  standIn.faults.set('gateway', { status: 200, body });
  const refresh = jest.fn(async () => standIn.sessions.issue('amara'));
  asked.length = 0;

  expect(await ask({ refresh }).answer).toBeNull();
  expect(asked).toHaveLength(requests);
  expect(refresh).toHaveBeenCalledTimes(requests - 1);
});

test('the stub gateway plays the customer whom a developer has chosen', async () => {
  const { VANTOR_API_URL, STUBBED_VANTOR_API_URL } = buildSettings;
  buildSettings.VANTOR_API_URL = STUBBED_VANTOR_API_URL;
  await storage.setItem('STUBBED_PERSONA_ID', 'carys');
  const { answer } = ask({ query: '{ me { customerDetails { firstName } } }' });

  expect(await answer).toEqual({ me: { customerDetails: { firstName: 'Carys' } } });
  buildSettings.VANTOR_API_URL = VANTOR_API_URL;
});
