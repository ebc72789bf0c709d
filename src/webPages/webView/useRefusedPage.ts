import { offerSignIn } from 'core/session/endedSession';
import { useOAuth2 } from 'core/session/useOAuth2';
import type { HttpError, PageEvent, WebFrameHandle } from 'platform/webFrame/port';
import { type RefObject, useRef } from 'react';
import { Platform } from 'react-native';
import { openAgainScript } from './bridge/scripts';
import { mayHaveCookies } from './cookies/mayHaveCookies';

const UNAUTHORISED = 401;

const newPage = { isRefused: false, hasNewCookies: false };

/**
 * Opens a page again that the site refused because the customer's token was no longer valid. Waits
 * until the cookies contain the new token, which can happen before or after the refusal.
 */
export function useRefusedPage(frame: RefObject<WebFrameHandle | null>) {
  const { refresh } = useOAuth2();
  const page = useRef(newPage);
  const lastRefused = useRef<string>(undefined);

  function update(news: Partial<typeof page.current>) {
    page.current = { ...page.current, ...news };
    if (!page.current.isRefused || !page.current.hasNewCookies) return;
    page.current = newPage;
    frame.current?.injectJavaScript(openAgainScript);
  }

  return {
    startPage({ url }: PageEvent) {
      // Android also calls this when a page changes its own history.
      const isSamePage = Platform.OS === 'android' && url === lastRefused.current;
      if (!page.current.isRefused || !isSamePage) page.current = newPage;
    },
    readStatus({ url, statusCode }: HttpError) {
      if (statusCode !== UNAUTHORISED || !mayHaveCookies(url)) return;
      // If the site refuses the same page twice in a row, a new token does not help.
      const mayNeedToken = url !== lastRefused.current && !page.current.hasNewCookies;
      lastRefused.current = url;
      update({ isRefused: true });
      if (mayNeedToken) refresh().catch(offerSignIn);
    },
    noteNewCookies: () => update({ hasNewCookies: true }),
  };
}
