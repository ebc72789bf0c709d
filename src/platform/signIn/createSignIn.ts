import { createUuid } from 'helpers/createUuid';
import type { SignIn, TokenSet } from './port';
import { SignInError } from './SignInError';

type Surroundings = {
  /** Shows a page and gives the address to which the provider then sends the customer back. */
  showPage(address: Promise<string>, redirectUrl: string): Promise<string>;
  /** SHA-256, in Base64. */
  digest(text: string): Promise<string>;
};

type Endpoints = {
  authorization_endpoint: string;
  token_endpoint: string;
  revocation_endpoint: string;
};

type Grant = {
  access_token: string;
  refresh_token?: string;
  id_token?: string;
  token_type?: string;
  expires_in?: number;
};

const MAXIMUM_CLOCK_ERROR = 600;

async function ask(address: string, fields?: Record<string, string>): Promise<Response> {
  try {
    return await fetch(
      address,
      fields && {
        method: 'POST',
        headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
        body: new URLSearchParams(fields).toString(),
      },
    );
  } catch {
    throw new SignInError('offline');
  }
}

async function discover(issuer: string): Promise<Endpoints> {
  const answer = await ask(`${issuer}/.well-known/openid-configuration`);
  try {
    if (answer.ok) return await answer.json();
  } catch {
    // Whoever stands between the app and the provider answers with pages of their own.
  }
  throw new SignInError('blocked');
}

const fromBase64Url = (text: string) => atob(text.replace(/-/g, '+').replace(/_/g, '/'));

/** With a wrong clock the app could not tell when its tokens expire. */
function checkClock(idToken: string) {
  const { iat }: { iat: number } = JSON.parse(fromBase64Url(idToken.split('.')[1] ?? ''));
  if (Math.abs(Date.now() / 1000 - iat) > MAXIMUM_CLOCK_ERROR) throw new SignInError('wrongClock');
}

const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();

const toTokenSet = (grant: Grant): TokenSet => ({
  accessToken: grant.access_token,
  refreshToken: grant.refresh_token,
  idToken: grant.id_token,
  tokenType: grant.token_type,
  accessTokenExpirationDate: grant.expires_in ? inSeconds(grant.expires_in) : undefined,
});

const toUrlSafe = (base64: string) =>
  base64.replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');

/** OAuth 2.0 with a proof key, for an app that can keep no secret. */
export function createSignIn({ showPage, digest }: Surroundings): SignIn {
  return {
    async authorise(settings, lateParameters) {
      const { clientId, redirectUrl } = settings;
      const verifier = createUuid() + createUuid();
      const state = createUuid();
      const endpoints = discover(settings.issuer);

      async function getAddress() {
        const parameters = new URLSearchParams({
          ...settings.additionalParameters,
          ...(await lateParameters),
          response_type: 'code',
          client_id: clientId,
          redirect_uri: redirectUrl,
          scope: settings.scopes.join(' '),
          state,
          code_challenge: toUrlSafe(await digest(verifier)),
          code_challenge_method: 'S256',
        });
        return `${(await endpoints).authorization_endpoint}?${parameters}`;
      }

      const returned = new URL(await showPage(getAddress(), redirectUrl)).searchParams;
      const code = returned.get('code');
      if (returned.get('error') === 'access_denied') throw new SignInError('cancelled');
      if (!code || returned.get('state') !== state) throw new SignInError('refused');

      const answer = await ask((await endpoints).token_endpoint, {
        grant_type: 'authorization_code',
        client_id: clientId,
        redirect_uri: redirectUrl,
        code,
        code_verifier: verifier,
      });
      if (!answer.ok) throw new SignInError('exchangeFailed');
      const tokens = toTokenSet(await answer.json());
      if (tokens.idToken) checkClock(tokens.idToken);
      return tokens;
    },

    async refresh({ issuer, clientId }, refreshToken) {
      const { token_endpoint } = await discover(issuer);
      const answer = await ask(token_endpoint, {
        grant_type: 'refresh_token',
        client_id: clientId,
        refresh_token: refreshToken,
      });
      if (answer.ok) return toTokenSet({ refresh_token: refreshToken, ...(await answer.json()) });
      const isRefused = answer.status === 400 || answer.status === 401;
      throw new SignInError(isRefused ? 'refreshTokenRefused' : 'exchangeFailed');
    },

    async revoke({ issuer, clientId }, token) {
      const { revocation_endpoint } = await discover(issuer);
      const answer = await ask(revocation_endpoint, { client_id: clientId, token });
      if (!answer.ok) throw new SignInError('revocationFailed');
    },
  };
}
