import axios, { type AxiosRequestConfig } from 'axios';
import { KovaEnvironmentVariables } from 'config/settings';
import { getLocale } from 'core/customer/profile';
import { extractQueryNameFrom } from 'core/gateway/documents';
import { AUTH_CODE_HEADER, HEADER_TRACKING_ID, OAUTH2_CODE_HEADER } from 'core/gateway/headers';
import { type TraceUtilities, traceRequest } from 'core/gateway/traceRequest';
import { UserLocaleDocument, type UserLocaleQuery } from 'core/operations/userLocale.generated';
import { sendForCustomer } from 'core/session/sendForCustomer';
import type { ProfileTokens } from 'core/store/authSlice';
import type { Locale } from 'helpers/locales';
import { ActionType } from 'helpers/logKeys';

type Traced = { traceUtilities?: TraceUtilities };
type PartyId = { partyId?: string };

const REQUEST_TIMEOUT = 30_000;

const { getValue } = KovaEnvironmentVariables;
// "no-store" because Android's HTTP cache would keep the customer's tokens unencrypted, even after a
// sign-out, and could return one customer's ids to the next.
const uncached = { 'Cache-Control': 'no-cache, no-store', Pragma: 'no-cache' };

async function send<Body>(
  request: AxiosRequestConfig,
  [action, name]: [action: string, name: string],
  traceUtilities?: TraceUtilities,
): Promise<Body> {
  const trace = await traceRequest(action, name, traceUtilities);
  try {
    const headers = { ...request.headers, ...(trace && { traceparent: trace.traceparent }) };
    const { data } = await sendForCustomer((signal) =>
      axios.request<Body>({ ...request, headers, signal, timeout: REQUEST_TIMEOUT }),
    );
    return data;
  } finally {
    trace?.end();
  }
}

const requestAppServices = <Body>(
  path: string,
  request: AxiosRequestConfig,
  traceUtilities?: TraceUtilities,
) =>
  send<Body>(
    {
      ...request,
      url: `${getValue('KOVA_SERVICES_URL')}${path}`,
      headers: { ...uncached, ...request.headers },
    },
    [ActionType.KOVA_NODE, path],
    traceUtilities,
  );

/** Fetches the customer's ids and tokens from the operator's own services after a sign-in. */
export const getTokensFromOAuth2Code = ({
  accessToken,
  traceUtilities,
}: Traced & { accessToken: string }) =>
  requestAppServices<ProfileTokens>(
    '/api/user/profile',
    {
      headers: { [OAUTH2_CODE_HEADER]: accessToken, Expires: 0 },
      params: { code: accessToken },
    },
    traceUtilities,
  );

export const getIdentityTokens = ({ authCode, traceUtilities }: Traced & { authCode: string }) =>
  requestAppServices<PartyId>(
    '/api/tolvin/party_id',
    { headers: { [AUTH_CODE_HEADER]: authCode } },
    traceUtilities,
  );

export const getKvtTokens = ({ OAuthToken, traceUtilities }: Traced & { OAuthToken: string }) =>
  requestAppServices<PartyId>(
    '/api/customer',
    { headers: { [AUTH_CODE_HEADER]: OAuthToken } },
    traceUtilities,
  );

/** Fetches the trial features that the customer can enable. */
export const getLabsFeatures = ({
  accessToken,
  trackingId = '',
  traceUtilities,
}: Traced & { accessToken?: string; trackingId?: string }) =>
  requestAppServices<unknown>(
    '/api/user/features',
    { headers: { [OAUTH2_CODE_HEADER]: accessToken, [HEADER_TRACKING_ID]: trackingId } },
    traceUtilities,
  );

/**
 * Fetches the customer's locale during sign-in. `createGatewayRequest` cannot be used yet, because
 * it needs the customer's data from the store.
 */
export async function getLocaleFromUserProfile({
  authToken,
  traceUtilities,
}: Traced & { authToken: string }): Promise<Locale> {
  const { data } = await send<{ data?: UserLocaleQuery }>(
    {
      method: 'POST',
      url: getValue('VANTOR_API_URL'),
      headers: {
        authorization: `Bearer ${authToken}`,
        'X-API-TOKEN': getValue('VANTOR_API_TOKEN'),
      },
      data: { query: UserLocaleDocument },
    },
    [ActionType.VANTOR, extractQueryNameFrom(UserLocaleDocument)],
    traceUtilities,
  );
  return getLocale(data);
}
