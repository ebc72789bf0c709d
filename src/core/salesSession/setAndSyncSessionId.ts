import { AxiosHeaders, type AxiosResponse } from 'axios';
import { COOKIE_GSM_SESSION_ID } from 'core/session/cookieNames';
import type { AppDispatch, RootState } from 'core/store';
import { setGsmSessionId } from 'core/store/authSlice';
import { clearSessionContexts } from 'core/store/userSlice';

type Session = { id: string; lastUpdated: number };

const sessionCookie = new RegExp(`${COOKIE_GSM_SESSION_ID}=([^;]+)`);

/** Reads the session from "Set-Cookie": one text, or one for each cookie. */
export function getGSMSessionId(setCookie: unknown): Session | undefined {
  const texts = [setCookie].flat().map(String);
  const first = texts.find((text) => text.includes(COOKIE_GSM_SESSION_ID));
  const id = sessionCookie.exec(first ?? '')?.[1];
  return id ? { id, lastUpdated: Math.floor(Date.now() / 1000) } : undefined;
}

/** A slow answer may only repeat its question's session, which has ended since. */
export const isOutdated = (answered: string | null, sent?: string, held?: string) =>
  answered === sent && answered !== held;

/** Each answer of the gateway may renew the sales session, or tell that a new one has begun. */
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
