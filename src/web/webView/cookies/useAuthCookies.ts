import { type RootState, useAppSelector } from 'core/store';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useReport } from '../tracking/useReport';
import { type CookieSwitches, chooseCookies } from './chooseCookies';
import { generateAuthCookies, toCookieHeader } from './cookieSets';
import { mayHaveCookies } from './mayHaveCookies';
import { clearWebViewCookies, setWebViewCookies } from './setWebViewCookies';

/** The number of mounted web views. Those beneath the current screen stay mounted. */
let openWebViews = 0;

type SetUp = {
  url: string;
  authCookiesAsString: string;
  /** True if the page was loaded with a valid token. */
  isSignedIn: boolean;
  headers: { cookie: string };
};

export function hasLiveToken({ auth: { oAuth2Tokens } }: RootState) {
  const { accessToken, accessTokenExpirationDate = '' } = oAuth2Tokens ?? {};
  // Some providers do not return an expiry date. Their tokens count as valid.
  const hasExpired = Date.parse(accessTokenExpirationDate) <= Date.now();
  return !!accessToken && !hasExpired;
}

/**
 * Stores the cookies that identify the customer to a page, before the page first opens and after
 * each new token. A new token does not reload the page, unless the page was loaded without a valid
 * one.
 */
export function useAuthCookies(url: string, switches: CookieSwitches, onNewCookies: () => void) {
  const { getState } = useStore<RootState>();
  const report = useReport();
  const authCookies = useAppSelector((state) => toCookieHeader(generateAuthCookies(state)));
  const current = mayHaveCookies(url) ? authCookies : '';
  // Ignore an empty value. After a sign-out, the cookies have just been cleared, and no new ones
  // may be stored.
  const [authCookiesAsString, setAuthCookiesAsString] = useState(current);
  if (current && current !== authCookiesAsString) setAuthCookiesAsString(current);

  const [done, setDone] = useState<SetUp>();
  const cookiesReady =
    done?.url === url && (done.isSignedIn || done.authCookiesAsString === authCookiesAsString);

  const setUp = useEffectEvent(async (address: string, authCookiesText: string) => {
    const isFirstPage = !cookiesReady;
    if (isFirstPage && openWebViews === 1) await clearWebViewCookies();
    await setWebViewCookies(address, () => chooseCookies(getState(), switches).stored, report);
    if (!isFirstPage) onNewCookies();
    const state = getState();
    return {
      url: address,
      authCookiesAsString: authCookiesText,
      isSignedIn: !!authCookiesText && (!isFirstPage || hasLiveToken(state)),
      headers: { cookie: chooseCookies(state, switches).header },
    };
  });
  useEffect(() => {
    openWebViews += 1;
    return () => {
      openWebViews -= 1;
    };
  }, []);
  useEffect(() => {
    let isCurrent = true;
    setUp(url, authCookiesAsString).then((result) => isCurrent && setDone(result));
    return () => {
      isCurrent = false;
    };
  }, [url, authCookiesAsString]);

  return {
    cookiesReady,
    getHeadersFor: (address: string) => (mayHaveCookies(address) ? done?.headers : undefined),
  };
}
