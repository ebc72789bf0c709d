import { type LogItem, noopLogger } from 'core/logger/useLogger';
import { endSignIn } from 'core/session/currentSignIn';
import { abortHungQueries } from 'core/session/sendForCustomer';
import { setupStore } from 'core/store';
import { setAuth } from 'core/store/authSlice';
import { buildSettings } from 'platform/buildSettings';
import { storage } from 'platform/storage';
import { createStandIn } from '../../../stand-in/createStandIn';
import type { Fault } from '../../../stand-in/faults';
import { mockFetch } from '../../../stand-in/mockFetch';
import { createGatewayRequest } from './createGatewayRequest';

const standIn = createStandIn();
const asked = mockFetch(standIn);
afterEach(standIn.faults.clear);

const store = setupStore();
const { accessToken } = standIn.sessions.issue('amara');
store.dispatch(setAuth({ oAuth2Tokens: { accessToken } }));

const query = 'query Roles { me { userRoles } }';

type Options = Partial<Parameters<typeof createGatewayRequest>[0]>;

function send(options?: Options) {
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
  return { response: request(), logged };
}

const spill = () => {
  throw new Error(`Cannot store Bearer ${accessToken}`);
};
const stranger = { tokens: null, oAuth2Tokens: { accessToken: 'forged' }, profileId: null };

test.each<[string, string, Fault, Options]>([
  ['a late response', 'app.axios.timeout_error', { delay: 200 }, { timeout: 20 }],
  ['an unknown token', 'app.vantor.unauthenticated_error', {}, { auth: stranger }],
  [
    'a 401 without the gateway’s own message',
    'app.vantor.axios.network_error',
    { status: 401 },
    {},
  ],
  ['a lost connection', 'app.vantor.axios.network_error', { drop: true }, {}],
  [
    'an empty list of errors, if the caller rejects partial responses',
    'app.axios.error.unknown',
    { status: 200, body: { errors: [] } },
    { throwOnError: true },
  ],
  ['an error in the app itself', 'app.axios.error.unknown', {}, { dispatch: spill }],
])('%s is logged as %s', async (_, key, fault, options) => {
  standIn.faults.set('gateway', fault);
  const errorCallback = jest.fn();
  const { response, logged } = send({ ...options, errorCallback });

  const failure = await response.catch((thrown) => thrown);
  expect(errorCallback).toHaveBeenCalledWith(failure);
  expect(logged.at(-1)).toMatchObject({ key, custom: { operationName: 'query Roles' } });
  expect(JSON.stringify(logged)).not.toContain(accessToken);
});

test('logs a partial response, and returns it unless the caller rejects those', async () => {
  const errors = [{ callId: '1', sessionId: '2', message: 'No roles today' }, {}];
  standIn.faults.set('gateway', { status: 200, body: { data: { me: null }, errors } });
  const custom = { vantorErrorCount: 1 };

  const lenient = send();
  expect(await lenient.response).toEqual({ me: null });
  expect(lenient.logged).toMatchObject([{ key: 'app.vantor.success.errors', custom }]);

  const strict = send({ throwOnError: true });
  await expect(strict.response).rejects.toMatchObject({ name: 'VanTorError', errors, query });
  expect(strict.logged).toMatchObject([
    { key: 'app.vantor.success.errors', custom },
    { key: 'app.axios.error.unknown', custom },
  ]);
});

test.each([
  ['errors and no data', { data: null, errors: [{ message: 'No' }] }],
  ['a web page instead of data', '<html></html>'],
])('fails after a response with %s', async (_, body) => {
  standIn.faults.set('gateway', { status: 200, body });
  await expect(send().response).rejects.toMatchObject({ name: 'VanTorError' });
});

test('aborts a query that hangs, but not a change', async () => {
  standIn.faults.set('gateway', { delay: 300 });
  const hung = send().response.catch(({ code }) => code);
  const change = send({ query: 'mutation Roles { __typename }' }).response;
  await new Promise((resolve) => setTimeout(resolve, 50));
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11_000);
  abortHungQueries();
  now.mockRestore();

  expect(await hung).toBe('ERR_CANCELED');
  expect(await change).toEqual({ __typename: 'Mutation' });
});

test('sends nothing without a token', async () => {
  const errorCallback = jest.fn();
  const { response } = send({
    auth: { tokens: null, oAuth2Tokens: null, profileId: null },
    errorCallback,
  });
  await expect(response).rejects.toThrow('No token provided, so cannot execute request');
  expect(errorCallback).not.toHaveBeenCalled();
});

test.each([
  ['retries only once with a new token', [401], 2],
  ['refreshes the token for the error code 401, but not for the text "401"', ['401'], 1],
  ['does not refresh the token for a text instead of the list of codes', '401', 1],
])('%s', async (_, errorCodes, requests) => {
  const body = { data: null, errors: [{ cause: { errorCodes } }] };
  standIn.faults.set('gateway', { status: 200, body });
  const refresh = jest.fn(async () => standIn.sessions.issue('amara'));
  asked.length = 0;

  await expect(send({ refresh }).response).rejects.toMatchObject({ name: 'VanTorError' });
  expect(asked).toHaveLength(requests);
  expect(refresh).toHaveBeenCalledTimes(requests - 1);
});

test('a change whose token has expired is not repeated with the token of the next customer', async () => {
  const body = { data: null, errors: [{ cause: { errorCodes: [401] } }] };
  standIn.faults.set('gateway', { status: 200, body, times: 1 });
  asked.length = 0;
  const answer = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    const response = await answer(...request);
    endSignIn();
    store.dispatch(setAuth({ oAuth2Tokens: standIn.sessions.issue('niamh') }));
    return response;
  });
  const change = send({ query: 'mutation Roles { __typename }' });
  await expect(change.response).rejects.toThrow('The customer has signed out');

  // By the time a later request has its response, the change would have been repeated.
  await send().response;
  expect(asked).toHaveLength(2);
  expect(change.logged).toEqual([]);
});

test('the stub gateway returns the sample customer that a developer has selected', async () => {
  const { VANTOR_API_URL, STUBBED_VANTOR_API_URL } = buildSettings;
  buildSettings.VANTOR_API_URL = STUBBED_VANTOR_API_URL;
  await storage.setItem('STUBBED_PERSONA_ID', 'carys');
  const { response } = send({ query: '{ me { customerDetails { firstName } } }' });

  expect(await response).toEqual({ me: { customerDetails: { firstName: 'Carys' } } });
  buildSettings.VANTOR_API_URL = VANTOR_API_URL;
});
