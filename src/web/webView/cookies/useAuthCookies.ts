import { type RootState, useAppSelector } from 'core/store';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useReport } from '../tracking/useReport';
import { type CookieSwitches, chooseCookies } from './chooseCookies';
import { generateAuthCookies, toCookieHeader } from './cookieSets';
import { mayHaveCookies } from './mayHaveCookies';
import { setWebViewCookies } from './setWebViewCookies';

/** Lets the page know the customer: before it is first shown, and again with each new token. */
export function useAuthCookies(url: string, switches: CookieSwitches) {
  const { getState } = useStore<RootState>();
  const report = useReport();
  const current = useAppSelector((state) => toCookieHeader(generateAuthCookies(state)));
  // A sign-out has just emptied the store: it must not set anything off.
  const [authCookiesAsString, setAuthCookiesAsString] = useState(current);
  if (current && current !== authCookiesAsString) setAuthCookiesAsString(current);

  const setUp = useEffectEvent(async () => {
    await setWebViewCookies(url, () => chooseCookies(getState(), switches).stored, report);
    return { cookie: chooseCookies(getState(), switches).header };
  });

  const occasion = `${url} ${authCookiesAsString}`;
  const [done, setDone] = useState<{ occasion: string; headers: { cookie: string } }>();
  useEffect(() => {
    let isCurrent = true;
    setUp().then((headers) => isCurrent && setDone({ occasion, headers }));
    return () => {
      isCurrent = false;
    };
  }, [occasion]);

  return {
    cookiesReady: done?.occasion === occasion,
    /** The same for as long as the page stays, since a phone loads it anew when they change. */
    getHeadersFor: (address: string) => (mayHaveCookies(address) ? done?.headers : undefined),
  };
}
