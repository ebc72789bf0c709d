import { NavigationContext } from '@react-navigation/native';
import { useReplaceExpiredToken } from 'core/signIn/useReplaceExpiredToken';
import { type RootState, useAppSelector } from 'core/store';
import { mayShareTrackingId } from 'helpers/consents';
import { noop } from 'helpers/values';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useReport } from '../tracking/useReport';
import { type CookieSwitches, chooseCookies } from './chooseCookies';
import { generateAuthCookies, generateVersionCookie, toCookieHeader } from './cookieSets';
import { mayHaveCookies } from './mayHaveCookies';
import {
  clearWebViewCookies,
  deleteTrackingId,
  deleteVersionCookie,
  setWebViewCookies,
} from './setWebViewCookies';

/** The number of mounted web views. Those beneath the current screen stay mounted. */
let openWebViews = 0;

type SetUp = { url: string; authCookiesAsString: string; headers: { cookie: string } };

/**
 * Stores the cookies that identify the customer to a page, before the page first opens and after
 * each new token. A new token does not reload the page, unless the page was loaded without one.
 */
export function useAuthCookies(url: string, switches: CookieSwitches, onNewCookies: () => void) {
  const { getState } = useStore<RootState>();
  const report = useReport();
  const replaceExpiredToken = useReplaceExpiredToken();
  const authCookies = useAppSelector((state) => toCookieHeader(generateAuthCookies(state)));
  const current = mayHaveCookies(url) ? authCookies : '';
  // Ignore an empty value. After a sign-out, the cookies have just been cleared, and no new ones
  // may be stored.
  const [authCookiesAsString, setAuthCookiesAsString] = useState(current);
  if (current && current !== authCookiesAsString) setAuthCookiesAsString(current);

  const [openings, setOpenings] = useState(1);
  const [done, setDone] = useState<SetUp>();
  const cookiesReady = done?.url === url && (!!done.authCookiesAsString || !authCookiesAsString);

  // With an expired token, the site could respond as if nobody were signed in. The page would keep
  // that response, because the customer may have typed something into it before the new token
  // arrives.
  const prepareToken = useEffectEvent(async () => {
    if (!cookiesReady && current) await replaceExpiredToken();
  });
  const { enableOrvoAssistant } = switches;
  const navigation = use(NavigationContext);
  const setUp = useEffectEvent(async (address: string, authCookiesText: string, isNew: boolean) => {
    const isFirstPage = !cookiesReady;
    if (isFirstPage && isNew && openWebViews === 1) await clearWebViewCookies();
    // A page above this one may need the cookie.
    const isCovered = navigation?.isFocused() === false;
    if (enableOrvoAssistant && !isCovered) await deleteVersionCookie(address);
    await Promise.all([
      mayShareTrackingId(getState().user.consents) || deleteTrackingId(address),
      setWebViewCookies(address, () => chooseCookies(getState(), switches).stored, report),
    ]);
    if (!isFirstPage) onNewCookies();
    return {
      url: address,
      authCookiesAsString: authCookiesText,
      headers: { cookie: chooseCookies(getState(), switches).header },
    };
  });
  useEffect(() => {
    openWebViews += 1;
    return () => {
      openWebViews -= 1;
    };
  }, []);
  // The page that the customer returns from may have stored or deleted the version cookie.
  const restoreVersionCookie = useEffectEvent(() =>
    enableOrvoAssistant
      ? deleteVersionCookie(url)
      : setWebViewCookies(url, generateVersionCookie, noop),
  );
  useEffect(
    () => navigation?.addListener('focus', () => void restoreVersionCookie()),
    [navigation],
  );
  useEffect(() => {
    let isCurrent = true;
    prepareToken()
      // A new token has already run this effect again.
      .then(() => (isCurrent ? setUp(url, authCookiesAsString, openings === 1) : undefined))
      .then((result) => isCurrent && setDone(result));
    return () => {
      isCurrent = false;
    };
  }, [url, authCookiesAsString, openings]);

  return {
    cookiesReady,
    getHeadersFor: (address: string) => (mayHaveCookies(address) ? done?.headers : undefined),
    /** Call this to open the first page again. Keeps the cookies that the site has set. */
    prepareAgain() {
      setDone(undefined);
      setOpenings(openings + 1);
    },
  };
}
