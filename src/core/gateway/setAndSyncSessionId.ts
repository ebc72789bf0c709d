import { AxiosHeaders, type AxiosResponse } from 'axios';
import { COOKIE_GSM_SESSION_ID } from 'core/session/cookieNames';
import type { AppDispatch, RootState } from 'core/store';
import { setGsmSessionId } from 'core/store/authSlice';
import { clearSessionContexts } from 'core/store/userSlice';

type Session = { id: string; lastUpdated: number };

const sessionCookie = new RegExp(`${COOKIE_GSM_SESSION_ID}=([^;]+)`);

/** Reads the session from a "Set-Cookie" header, which is one string or an array of strings. */
export function getGSMSessionId(setCookie: unknown): Session | undefined {
  const texts = [setCookie].flat().map(String);
  const first = texts.find((text) => text.includes(COOKIE_GSM_SESSION_ID));
  const id = sessionCookie.exec(first ?? '')?.[1];
  return id ? { id, lastUpdated: Math.floor(Date.now() / 1000) } : undefined;
}

/**
 * True if a response is too old to update the stored session. Such a response repeats the session
 * id that its request sent, but a newer session has begun since.
 */
export const isOutdated = (answered: string | null, sent?: string, held?: string) =>
  answered === sent && answered !== held;

/**
 * Stores the sales session of a gateway response. The gateway renews the session or starts a new
 * one with each response.
 */
export function setAndSyncSessionId(
  headers: AxiosResponse['headers'] | undefined,
  dispatch: AppDispatch,
  sentSessionId?: string,
) {
  const session =
    headers instanceof AxiosHeaders ? getGSMSessionId(headers.get('Set-Cookie')) : undefined;
  if (!session) return;
  dispatch((_: AppDispatch, getState: () => RootState) => {
    const heldSessionId = getState().auth.gsmSessionId;
    if (isOutdated(session.id, sentSessionId, heldSessionId)) return;
    if (session.id !== heldSessionId) dispatch(clearSessionContexts());
    dispatch(setGsmSessionId(session));
  });
}
