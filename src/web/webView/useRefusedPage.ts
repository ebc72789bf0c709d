import type { RootState } from 'core/store';
import type { HttpError, WebFrameHandle } from 'platform/webFrame/port';
import { type RefObject, useRef } from 'react';
import { useStore } from 'react-redux';
import { openAgainScript } from './bridge/scripts';
import { hasLiveToken } from './cookies/useAuthCookies';

const UNAUTHORISED = 401;

/**
 * Opens a page again that the site refused because the customer's token had expired. Waits until
 * the cookies contain the new token, which can happen before or after the refusal.
 */
export function useRefusedPage(frame: RefObject<WebFrameHandle | null>) {
  const { getState } = useStore<RootState>();
  const page = useRef({ isRefused: false, hasNewCookies: false });

  function update(news: Partial<typeof page.current>) {
    const { isRefused, hasNewCookies } = Object.assign(page.current, news);
    if (isRefused && hasNewCookies) frame.current?.injectJavaScript(openAgainScript);
  }

  return {
    startPage() {
      page.current = { isRefused: !hasLiveToken(getState()), hasNewCookies: false };
    },
    readStatus: ({ statusCode }: HttpError) =>
      statusCode === UNAUTHORISED && update({ isRefused: true }),
    noteNewCookies: () => update({ hasNewCookies: true }),
  };
}
