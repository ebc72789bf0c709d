import axios from 'axios';
import { KovaEnvironmentVariables } from 'config/settings';
import { COOKIE_OAUTH_TOKEN, COOKIE_OAUTH2_ID_TOKEN } from 'core/session/cookieNames';
import { getSignInSignal } from 'core/session/currentSignIn';
import { getRootDomainFromUrl } from 'core/session/getRootDomainFromUrl';
import { sendForCustomer } from 'core/session/sendForCustomer';
import { EventError } from 'helpers/events';
import { noop } from 'helpers/values';
import { chat } from 'platform/chat';
import { cookies } from 'platform/cookies';
import { chatCleanUp } from './chatCleanUp';
import { type Emit, emitFailure } from './emitFailure';

export type OauthToken = { token: string; idToken?: string };

/** In milliseconds. Short, because the chat tile shows a spinner during these requests. */
const timeout = 10_000;

const getSetting = (name: string) => KovaEnvironmentVariables.getValue(name) ?? '';

export async function getLivePersonJwtFromOauth(accessToken: string, emit: Emit) {
  const event = [
    EventError.LP_GENERATE_AUTH_TOKEN_ERROR,
    'function.getLivePersonJwtFromOauth',
  ] as const;
  const headers = {
    [COOKIE_OAUTH_TOKEN]: accessToken,
    'Cache-Control': 'no-cache',
    Pragma: 'no-cache',
  };
  try {
    const url = getSetting('LIVE_PERSON_AUTH_URL');
    const { data } = await sendForCustomer((signal) =>
      axios.post<{ token?: string } | null>(url, undefined, { headers, signal, timeout }),
    );
    if (!data?.token) emit(...event, { error: 'Token = null' });
    return data?.token || null;
  } catch (failure) {
    return emitFailure(emit, ...event)(failure);
  }
}

async function writeIdCookie(value: string) {
  const url = getSetting('VANTOR_API_URL');
  const domain = getRootDomainFromUrl(url);
  await cookies.set(url, {
    name: COOKIE_OAUTH2_ID_TOKEN,
    value,
    domain,
    path: '/',
    version: '1',
    secure: true,
  });
}

/**
 * Passes a new token to the chat service. Returns false if that fails, or if the customer has
 * signed out in the meantime.
 */
export async function setLivePersonAuthToken({ token, idToken }: OauthToken, emit: Emit) {
  const signIn = getSignInSignal();
  if (idToken) writeIdCookie(idToken).catch(noop);
  try {
    const chatToken = await getLivePersonJwtFromOauth(token, emit);
    if (!chatToken) return false;
    await chatCleanUp.settle();
    if (!signIn.aborted) await chat.setAuth(chatToken);
    return !signIn.aborted;
  } catch (failure) {
    emitFailure(
      emit,
      EventError.LP_SET_AUTH_TOKEN_ERROR,
      'function.setLivePersonAuthToken',
    )(failure);
    return false;
  }
}

type ProfileResponse = { data?: { me?: { profileID?: string | null } | null } | null } | null;

export async function getProfileId(accessToken: string, emit: Emit) {
  const event = [EventError.LP_GENERATE_CONSUMER_ID_ERROR, 'function.getProfileId'] as const;
  const headers = {
    Authorization: `Bearer ${accessToken}`,
    'X-API-TOKEN': getSetting('VANTOR_API_TOKEN'),
    'Content-Type': 'application/json',
  };
  try {
    const url = getSetting('VANTOR_API_URL');
    const body = JSON.stringify({ query: '{ me { profileID } }' });
    const { data: response } = await sendForCustomer((signal) =>
      axios.post<ProfileResponse>(url, body, { headers, signal, timeout }),
    );
    const profileId = response?.data?.me?.profileID;
    if (!profileId) emit(...event, { error: 'Consumer ID = null' });
    return profileId || null;
  } catch (failure) {
    return emitFailure(emit, ...event)(failure);
  }
}

export const getConsumerID = async (profileId: string | null, accessToken: string, emit: Emit) =>
  profileId || getProfileId(accessToken, emit);
