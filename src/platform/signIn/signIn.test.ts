import { createStandIn } from '../../../stand-in/createStandIn';
import type { Fault } from '../../../stand-in/faults';
import { mockFetch } from '../../../stand-in/mockFetch';
import { createSignIn } from './createSignIn';
import { signIn, visitor } from './memory';
import { SignInError } from './SignInError';
import { shareRenewals } from './shareRenewals';

const settings = {
  issuer: 'http://stand-in.test/stand-in/identity',
  clientId: 'vedezozaz',
  redirectUrl: 'vedezozaz://oauth2',
  scopes: ['openid'],
  additionalParameters: {},
};

const standIn = createStandIn();
mockFetch(standIn);

beforeEach(() => {
  standIn.faults.clear();
  visitor.customer = 'amara';
});

const exchange = { when: 'code_verifier' };
const fromLongAgo = { access_token: 'token', id_token: `.${btoa('{"iat":0}')}.` };

test.each<[string, Fault, string, string]>([
  ['cannot be reached', { drop: true }, 'service_configuration_fetch_error', 'Network error'],
  ['is blocked by a firewall', { status: 403 }, 'service_configuration_fetch_error', ''],
  [
    'is out of order',
    { status: 503 },
    'service_configuration_fetch_error',
    'The provider is out of order',
  ],
  [
    'returns no tokens',
    { status: 500, ...exchange },
    'token_exchange_failed',
    'The provider gave no tokens',
  ],
  [
    'returns an outdated ID token',
    { status: 200, body: fromLongAgo, ...exchange },
    'token_exchange_failed',
    'Invalid ID Token',
  ],
])('signing in fails if the provider %s', async (_, fault, code, message) => {
  standIn.faults.set('identity', fault);
  await expect(signIn.authorise(settings)).rejects.toMatchObject({ code, message });
});

test("the page of a hotspot in place of the provider's counts as a network error", async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('<h1>Welcome aboard</h1>'));
  await expect(signIn.authorise(settings)).rejects.toThrow('Network error');
});

test('a page that the customer has left can still be finished, but only once', async () => {
  const pages: string[] = [];
  const client = createSignIn({
    async showPage(address) {
      pages.push(await address);
      throw new SignInError('left');
    },
  });
  const finish = async (page = '') => {
    const body = new URLSearchParams(visitor).toString();
    const { headers } = await fetch(page, { method: 'POST', body, redirect: 'manual' });
    return headers.get('location') ?? '';
  };
  const resume = (redirect: string) => client.authorise(settings, undefined, redirect);

  await expect(client.authorise(settings)).rejects.toThrow('Data intent is null');
  await expect(client.authorise(settings)).rejects.toThrow('Data intent is null');
  const redirect = await finish(pages[0]);
  const foreign = redirect.replace(/state=[^&]+/, 'state=of-another-app');
  // The customer sees no message about these.
  await expect(resume(foreign)).rejects.toThrow('Data intent is null');
  expect(await resume(redirect)).toHaveProperty('accessToken');
  await expect(resume(redirect)).rejects.toThrow('Data intent is null');
  await expect(resume(await finish(pages[1]))).rejects.toThrow('Data intent is null');
});

test('rejects with a message of its own if the customer cancels', async () => {
  visitor.customer = '';
  await expect(signIn.authorise(settings)).rejects.toThrow('User cancelled flow');
});

test.each<[string, Fault, string]>([
  ['rejects the token', { status: 400, body: { error: 'invalid_grant' } }, 'token_refresh_failed'],
  [
    'rejects the token with a code of its own',
    { status: 401, body: { error_code: '1134' } },
    'token_refresh_failed',
  ],
  ['rejects the request without a reason', { status: 401 }, 'token_exchange_failed'],
  ['returns an empty response', { status: 200 }, 'token_exchange_failed'],
])('refreshing the tokens fails if the provider %s', async (_, fault, code) => {
  standIn.faults.set('identity', { ...fault, when: 'refresh_token' });
  await expect(signIn.refresh(settings, 'token')).rejects.toMatchObject({ code });
});

test('browser tabs share a session, even if one of them still has an old token', async () => {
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

test('a token refresh times out and frees its connection', async () => {
  const send = jest.spyOn(globalThis, 'fetch');
  jest.useFakeTimers();
  standIn.faults.set('identity', { delay: 100_000 });
  const refreshing = expect(signIn.refresh(settings, 'token')).rejects.toThrow('Network error');
  await jest.advanceTimersByTimeAsync(60_000);
  await refreshing;
  expect(send.mock.lastCall?.[1]?.signal?.aborted).toBe(true);
});
