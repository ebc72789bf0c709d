import { createHash, generateKeyPairSync, randomUUID, sign } from 'node:crypto';
import { json, type Service } from '../http';
import type { Personas } from '../personas';
import type { Grant, Sessions } from '../sessions';
import { renderSignInPage } from './signInPage';

/** Phones return to the app through its URL scheme, and browsers through one of its pages. */
const isAddressOfApp = (address: string, { origin }: URL) =>
  address === 'vedezozaz://oauth2' || address === `${origin}/signed-in.html`;

const base64Url = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

function redirectTo(address: string, parameters: Record<string, string>) {
  const location = `${address}?${new URLSearchParams(parameters)}`;
  return new Response(null, { status: 303, headers: { location } });
}

/**
 * The operator's identity provider. It supports OpenID Connect for apps without a client secret:
 * each code is bound to a PKCE challenge, and each refresh token works once.
 */
export function createIdentity(personas: Personas, sessions: Sessions): Service {
  const { publicKey, privateKey } = generateKeyPairSync('ed25519');
  const codes = new Map<string, { personaId: string; challenge: string; redirectUri: string }>();

  function createIdToken(issuer: string, audience: string, subject: string) {
    const iat = Math.floor(Date.now() / 1000);
    const claims = { iss: issuer, aud: audience, sub: subject, iat, exp: iat + 3600 };
    const content = `${base64Url({ alg: 'EdDSA' })}.${base64Url(claims)}`;
    return `${content}.${sign(null, Buffer.from(content), privateKey).toString('base64url')}`;
  }

  function redeemCode(fields: URLSearchParams): Grant | undefined {
    const code = fields.get('code') ?? '';
    const held = codes.get(code);
    codes.delete(code);
    const proof = createHash('sha256').update(fields.get('code_verifier') ?? '');
    const isTheirs =
      held?.redirectUri === fields.get('redirect_uri') &&
      held?.challenge === proof.digest('base64url');
    return held && isTheirs ? sessions.issue(held.personaId) : undefined;
  }

  const grants: Record<string, (fields: URLSearchParams) => Grant | undefined> = {
    authorization_code: redeemCode,
    refresh_token: (fields) => sessions.renew(fields.get('refresh_token') ?? ''),
  };

  const handlers: Record<string, (request: Request, issuer: string) => Promise<Response>> = {
    'GET /.well-known/openid-configuration': async (_, issuer) =>
      json({
        issuer,
        authorization_endpoint: `${issuer}/authorise`,
        token_endpoint: `${issuer}/token`,
        revocation_endpoint: `${issuer}/revoke`,
        jwks_uri: `${issuer}/keys`,
        response_types_supported: ['code'],
        code_challenge_methods_supported: ['S256'],
        id_token_signing_alg_values_supported: ['EdDSA'],
        subject_types_supported: ['public'],
      }),

    'GET /keys': async () => json({ keys: [publicKey.export({ format: 'jwk' })] }),

    'GET /authorise': async () =>
      new Response(renderSignInPage(personas.list()), {
        headers: { 'content-type': 'text/html; charset=utf-8' },
      }),

    'POST /authorise': async (request) => {
      const url = new URL(request.url);
      const redirectUri = url.searchParams.get('redirect_uri') ?? '';
      const challenge = url.searchParams.get('code_challenge');
      if (!isAddressOfApp(redirectUri, url) || !challenge) {
        return json({ error: 'invalid_request' }, 400);
      }
      const state = url.searchParams.get('state') ?? '';
      const chosen = new URLSearchParams(await request.text()).get('customer');
      if (!chosen) return redirectTo(redirectUri, { error: 'access_denied', state });

      const code = randomUUID();
      codes.set(code, { personaId: chosen, challenge, redirectUri });
      return redirectTo(redirectUri, { code, state });
    },

    'POST /token': async (request, issuer) => {
      const fields = new URLSearchParams(await request.text());
      const grant = grants[fields.get('grant_type') ?? '']?.(fields);
      const session = grant && sessions.find(grant.accessToken);
      if (!session) return json({ error: 'invalid_grant' }, 400);
      return json({
        access_token: grant.accessToken,
        refresh_token: grant.refreshToken,
        id_token: createIdToken(issuer, fields.get('client_id') ?? '', session.personaId),
        token_type: 'Bearer',
        expires_in: grant.expiresInSeconds,
      });
    },

    // Revoking an unknown token succeeds, as the standard requires.
    'POST /revoke': async (request) => {
      sessions.end(new URLSearchParams(await request.text()).get('token') ?? '');
      return new Response(null, { status: 200 });
    },
  };

  return async (request) => {
    const [, issuer = '', path = ''] = request.url.match(/^(.*?\/identity)([^?]*)/) ?? [];
    const handle = handlers[`${request.method} ${path}`];
    return handle ? handle(request, issuer) : json({ error: 'not_found' }, 404);
  };
}
