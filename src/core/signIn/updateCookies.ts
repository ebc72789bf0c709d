import { KovaEnvironmentVariables } from 'config/settings';
import { COOKIE_OAUTH_TOKEN, COOKIE_OAUTH2_TOKEN } from 'core/session/cookieNames';
import { getRootDomainFromUrl } from 'core/session/getRootDomainFromUrl';
import { cookies } from 'platform/cookies';
import type { TokenSet } from 'platform/signIn/port';

/** Sets the cookies that sign the customer in on the operator's web pages. */
export async function updateCookies({ accessToken }: TokenSet) {
  const url = KovaEnvironmentVariables.getValue('VANTOR_API_URL') ?? '';
  const cookie = {
    value: accessToken,
    domain: getRootDomainFromUrl(url),
    path: '/',
    version: '1',
  };
  await Promise.all([
    cookies.set(url, { ...cookie, name: COOKIE_OAUTH2_TOKEN, secure: true }),
    cookies.set(url, { ...cookie, name: COOKIE_OAUTH_TOKEN, secure: url.startsWith('https:') }),
  ]);
}
