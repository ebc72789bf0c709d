import { type AxiosInstance, type AxiosResponse, isAxiosError } from 'axios';
import { isInProductionEnvironment } from 'config/settings';
import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { getSignInSignal } from 'core/session/currentSignIn';
import { OAuth2DataLayerLocations } from 'core/session/locations';
import type { OAuth2 } from 'core/session/useOAuth2';
import { describeFailure } from 'helpers/describeFailure';
import { EventAction, EventError } from 'helpers/events';
import { noop } from 'helpers/values';
import type { FieldErrors } from './completeResponse';
import {
  emitNetworkTrackingEvent,
  isNetworkTrackingEnabledInDev,
  startTiming,
} from './networkTracking';
import { stubResponse } from './stubs/stubbedResponses';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** True on the retry of a request whose token had expired, so that it is not retried again. */
    _retry?: boolean;
  }
}

type ResponseBody = { errors?: FieldErrors | null };
type EmitEvent = DataLayer['emitEvent'];

const location = OAuth2DataLayerLocations.Interceptor;

/** True if the token has expired. The gateway reports this with status 200 and this error code. */
const reportsExpiredToken = ({ data }: AxiosResponse<ResponseBody | undefined>) =>
  data?.errors?.some((error) => [error?.cause?.errorCodes].flat().includes(401));

export function injectInterceptors(
  client: AxiosInstance,
  refresh?: OAuth2['refresh'],
  emitEvent: EmitEvent = noop,
  getNewerToken?: () => string | undefined,
) {
  const signIn = getSignInSignal();
  const isTracked = isNetworkTrackingEnabledInDev();
  if (isTracked) client.interceptors.request.use(startTiming);

  async function renewAccessToken() {
    emitEvent(EventAction.AUTH_EVENT, location, { message: '401 intercepted, calling refresh' });
    return (await refresh?.())?.accessToken;
  }

  async function retryWithNewAccessToken(response: AxiosResponse) {
    const { config } = response;
    try {
      // Another request may have refreshed the token in the meantime.
      const accessToken = getNewerToken?.() ?? (await renewAccessToken());
      if (!accessToken) return response;
      config.headers.set('authorization', `Bearer ${accessToken}`);
      config._retry = true;
    } catch (failure) {
      const error = describeFailure(failure);
      emitEvent(EventError.AUTH_ERROR, location, { message: error.message, error });
      return response;
    }
    return client(config);
  }

  client.interceptors.response.use(
    (response) => {
      if (!isInProductionEnvironment()) stubResponse(response);
      if (isTracked) {
        const { status, headers, data } = response;
        emitNetworkTrackingEvent(response.config, emitEvent, {
          status,
          error: false,
          responsePayload: data,
          cacheHit: status === 304 || headers['x-cache'] === 'HIT',
        });
      }
      // Do not retry after a sign-out, because the new token may belong to another customer.
      return reportsExpiredToken(response) && !response.config._retry && !signIn.aborted
        ? retryWithNewAccessToken(response)
        : response;
    },
    (failure) => {
      if (isTracked && isAxiosError(failure)) {
        emitNetworkTrackingEvent(failure.config, emitEvent, {
          status: failure.response?.status,
          error: true,
          errorMessage: failure.message,
          responsePayload: failure.response?.data,
          cacheHit: false,
        });
      }
      throw failure;
    },
  );
}
