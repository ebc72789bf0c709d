import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { createChallenge, createState, createVerifier } from './createVerifier';
import type { SignIn, TokenSet } from './port';
import { SignInError } from './SignInError';

export type Answer<Body> = {
  ok: boolean;
  status: number;
  /**
   * Undefined if the response is not JSON. A proxy or a hotspot may have sent a web page instead.
   */
  body?: Body;
};

export type Send = <Body>(address: string, request: RequestInit) => Promise<Answer<Body>>;

type Surroundings = {
  /** Shows a page. Resolves with the address to which the provider redirects the customer. */
  showPage(address: Promise<string>, redirectUrl: string): Promise<string>;
  /**
   * Sends the refresh token to the provider. The token works only once, so its response must not be
   * lost.
   */
  sendOnce?: Send;
  verifier?: ReturnType<typeof createVerifier>;
};

type Endpoints = {
  authorization_endpoint: string;
  token_endpoint: string;
  revocation_endpoint: string;
};

type Grant = {
  access_token?: string;
  refresh_token?: string;
  id_token?: string;
  token_type?: string;
  expires_in?: number;
};

type Refusal = { error?: string; error_code?: string };

const MAXIMUM_CLOCK_ERROR = 600;
/**
 * Without a timeout, phones would wait forever, and so would every request that needs the new
 * tokens.
 */
const LONGEST_WAIT = 55_000;
/**
 * When a phone wakes up, the timeout can fire before the app receives a response that arrived
 * during sleep. This extra time lets the response win.
 */
const EXTRA_TIME = 5_000;

export const send: Send = async (address, request) => {
  const answer = await fetch(address, request);
  return { ok: answer.ok, status: answer.status, body: await answer.json().catch(() => undefined) };
};

async function ask<Body>(
  address: string,
  fields?: Record<string, string>,
  sendBy = send,
): Promise<Answer<Body>> {
  const waiting = new AbortController();
  const answer = sendBy<Body>(address, {
    signal: waiting.signal,
    ...(fields && {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: new URLSearchParams(fields).toString(),
    }),
  });
  try {
    return await within(LONGEST_WAIT, answer).catch(() => within(EXTRA_TIME, answer));
  } catch {
    // Android opens only five connections to a host, and this request would keep one forever.
    waiting.abort();
    throw new SignInError('offline');
  }
}

async function discover(issuer: string): Promise<Endpoints> {
  const { ok, status, body } = await ask<Endpoints>(`${issuer}/.well-known/openid-configuration`);
  if (ok && body) return body;
  // A web page instead of the response comes from a hotspot that requires its own sign-in.
  if (ok) throw new SignInError('offline');
  throw new SignInError(status === 403 ? 'blocked' : 'outOfOrder');
}

/** The operator's provider uses its own code for an invalid grant. */
const isRefusal = ({ error, error_code }: Refusal = {}) =>
  error === 'invalid_grant' || error_code === '1134';

const fromBase64Url = (text: string) => atob(text.replace(/-/g, '+').replace(/_/g, '/'));

/** With a wrong clock, the app could not tell when its tokens expire. */
function isClockWrong(idToken: string) {
  const { iat }: { iat: number } = JSON.parse(fromBase64Url(idToken.split('.')[1] ?? ''));
  return Math.abs(Date.now() / 1000 - iat) > MAXIMUM_CLOCK_ERROR;
}

const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();

/** Returns undefined if the response contains no tokens, whatever its status. */
function toTokenSet({ ok, body }: Answer<Grant>): TokenSet | undefined {
  if (!ok || !body?.access_token) return undefined;
  return {
    accessToken: body.access_token,
    refreshToken: body.refresh_token,
    idToken: body.id_token,
    tokenType: body.token_type,
    accessTokenExpirationDate: body.expires_in ? inSeconds(body.expires_in) : undefined,
  };
}

const revoke: SignIn['revoke'] = async ({ issuer, clientId }, token) => {
  const { revocation_endpoint } = await discover(issuer);
  const answer = await ask(revocation_endpoint, { client_id: clientId, token });
  if (!answer.ok) throw new SignInError('revocationFailed');
};

/**
 * OAuth 2.0 with PKCE, for apps that cannot keep a secret.
 *
 * We do not use `expo-auth-session`, because it keeps the code verifier only in memory. If Android
 * ended the app while the customer looked up a code in another one, the sign-in would fail. Its
 * requests have no timeout either. `react-native-app-auth` has no version for browsers.
 */
export function createSignIn({
  showPage,
  sendOnce,
  verifier = createVerifier(),
}: Surroundings): SignIn {
  let prepared: Promise<Endpoints | undefined> | undefined;

  return {
    async authorise(settings, lateParameters, redirect) {
      const { clientId, redirectUrl } = settings;
      const endpoints = discover(settings.issuer);
      // If the redirect is not ours, nothing awaits this request.
      endpoints.catch(noop);

      async function getAddress() {
        const [{ authorization_endpoint }, late, codeVerifier] = await Promise.all([
          endpoints,
          lateParameters,
          verifier.get(),
        ]);
        const challenge = await createChallenge(codeVerifier);
        const parameters = new URLSearchParams({
          ...settings.additionalParameters,
          ...late,
          response_type: 'code',
          client_id: clientId,
          redirect_uri: redirectUrl,
          scope: settings.scopes.join(' '),
          state: await createState(challenge),
          code_challenge: challenge,
          code_challenge_method: 'S256',
        });
        return `${authorization_endpoint}?${parameters}`;
      }

      const address = redirect ?? (await showPage(getAddress(), redirectUrl));
      const returned = new URL(address).searchParams;
      const code = returned.get('code');
      const codeVerifier = await verifier.take(returned.get('state'));
      // Any web page or app can open the redirect's address.
      if (redirect && !codeVerifier) throw new SignInError('left');
      if (returned.get('error') === 'access_denied') throw new SignInError('cancelled');
      if (!code || !codeVerifier) throw new SignInError('refused');

      const answer = await ask<Grant>((await endpoints).token_endpoint, {
        grant_type: 'authorization_code',
        client_id: clientId,
        redirect_uri: redirectUrl,
        code,
        code_verifier: codeVerifier,
      });
      const tokens = toTokenSet(answer);
      if (!tokens) throw new SignInError('exchangeFailed');
      if (tokens.idToken && isClockWrong(tokens.idToken)) {
        // These tokens will never be used.
        if (tokens.refreshToken) revoke(settings, tokens.refreshToken).catch(noop);
        throw new SignInError('wrongClock');
      }
      return tokens;
    },

    prepare({ issuer }) {
      prepared = discover(issuer).catch(() => undefined);
    },

    async refresh({ issuer, clientId }, refreshToken) {
      const known = prepared;
      prepared = undefined;
      const { token_endpoint } = (await known) ?? (await discover(issuer));
      const fields = {
        grant_type: 'refresh_token',
        client_id: clientId,
        refresh_token: refreshToken,
      };
      const answer = await ask<Grant & Refusal>(token_endpoint, fields, sendOnce);
      const tokens = toTokenSet(answer);
      if (tokens) return { ...tokens, refreshToken: tokens.refreshToken ?? refreshToken };
      throw new SignInError(isRefusal(answer.body) ? 'refreshTokenRefused' : 'exchangeFailed');
    },

    revoke,
  };
}
