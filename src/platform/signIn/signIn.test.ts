import { answerFetch } from '../../../stand-in/answerFetch';
import { createStandIn } from '../../../stand-in/createStandIn';
import type { Fault } from '../../../stand-in/faults';
import { signIn, visitor } from './memory';
import { shareRenewals } from './shareRenewals';

const settings = {
  issuer: 'http://stand-in.test/stand-in/identity',
  clientId: 'vedezozaz',
  redirectUrl: 'vedezozaz://oauth2',
  scopes: ['openid'],
  additionalParameters: {},
};

const standIn = createStandIn();
answerFetch(standIn);

const exchange = { when: 'code_verifier' };
const fromLongAgo = { access_token: 'token', id_token: `.${btoa('{"iat":0}')}.` };

test.each<[string, Fault, string, string]>([
  ['out of reach', { drop: true }, 'service_configuration_fetch_error', 'Network error'],
  ['behind a barrier', { status: 403 }, 'service_configuration_fetch_error', ''],
  [
    'out of order',
    { status: 503 },
    'service_configuration_fetch_error',
    'The provider is out of order',
  ],
  [
    'without tokens to give',
    { status: 500, ...exchange },
    'token_exchange_failed',
    'The provider gave no tokens',
  ],
  [
    'of another time',
    { status: 200, body: fromLongAgo, ...exchange },
    'token_exchange_failed',
    'Invalid ID Token',
  ],
])('a provider %s signs nobody in', async (_, fault, code, message) => {
  standIn.faults.set('identity', fault);
  await expect(signIn.authorise(settings)).rejects.toMatchObject({ code, message });
});

test("a hotspot's page in place of the provider is no network", async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('<h1>Welcome aboard</h1>'));
  await expect(signIn.authorise(settings)).rejects.toThrow('Network error');
});

test('whoever cancels is not told of an error', async () => {
  standIn.faults.clear();
  visitor.customer = '';
  await expect(signIn.authorise(settings)).rejects.toThrow('User cancelled flow');
});

test.each<[string, Fault, string]>([
  ['refuses the token', { status: 400, body: { error: 'invalid_grant' } }, 'token_refresh_failed'],
  [
    'refuses it in its own words',
    { status: 401, body: { error_code: '1134' } },
    'token_refresh_failed',
  ],
  ['is never reached by the call', { status: 401 }, 'token_exchange_failed'],
  ['says nothing', { status: 200 }, 'token_exchange_failed'],
])('a provider that %s gives no new tokens', async (_, fault, code) => {
  standIn.faults.set('identity', { ...fault, when: 'refresh_token' });
  await expect(signIn.refresh(settings, 'token')).rejects.toMatchObject({ code });
});

test('browser tabs share one sign-in, also when one of them has slept', async () => {
  standIn.faults.clear();
  visitor.customer = 'amara';
  const locks = { request: (_: string, work: () => unknown) => work() };
  Object.defineProperty(globalThis, 'navigator', { value: { locks } });
  const tab = shareRenewals(signIn);

  const { refreshToken: old = '' } = await tab.authorise(settings);
  const renewed = await tab.refresh(settings, old);
  expect(await tab.refresh(settings, old)).toEqual(renewed);

  const newest = await tab.refresh(settings, renewed.refreshToken ?? '');
  expect(standIn.sessions.find(newest.accessToken)).toBeDefined();
  await tab.revoke(settings, old);
  expect(standIn.sessions.find(newest.accessToken)).toBeUndefined();
});

test('nobody waits for ever for new tokens', async () => {
  jest.useFakeTimers();
  standIn.faults.set('identity', { delay: 100_000 });
  const refreshing = expect(signIn.refresh(settings, 'token')).rejects.toThrow('Network error');
  await jest.advanceTimersByTimeAsync(60_000);
  await refreshing;
});
