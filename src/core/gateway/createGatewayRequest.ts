import { logMessages } from 'config/copy/logMessages';
import { KovaEnvironmentVariables } from 'config/settings';
import type { DataLayer } from 'core/dataLayer/useDataLayer';
import type { Logger } from 'core/logger/useLogger';
import { getSignInSignal } from 'core/session/currentSignIn';
import { SignedOut, sendForCustomer } from 'core/session/sendForCustomer';
import type { OAuth2 } from 'core/session/useOAuth2';
import type { AppDispatch, RootState } from 'core/store';
import { createUuid } from 'helpers/createUuid';
import { ActionType, EventType } from 'helpers/logKeys';
import { isDefined, noop } from 'helpers/values';
import { buildSettings } from 'platform/buildSettings';
import { createHttpClient } from 'platform/http';
import type { FieldErrors } from './completeResponse';
import { debugInterceptor } from './debugInterceptor';
import { extractQueryNameFrom, isMutation } from './documents';
import {
  countVantorErrors,
  type ErrorData,
  getErrorData,
  getErrorType,
  loggingDetailsMap,
  logRequestError,
  VantorError,
} from './failures';
import { getGatewayHeaders, type HeaderMap } from './headers';
import { injectInterceptors } from './interceptors';
import { setAndSyncSessionId } from './setAndSyncSessionId';
import { getGatewayHeadersForStubbedVantor, getIsStubbedVantor } from './stubs/stubGateway';
import { getBlockingTimeout, NO_TIMEOUT } from './timeouts';
import { type TraceUtilities, traceRequest } from './traceRequest';

type GatewayRequestOptions<Data> = {
  /** The GraphQL document: the operation, followed by its fragments. */
  query: string;
  user: RootState['user'];
  auth: RootState['auth'];
  dispatch: AppDispatch;
  /** The sign-in to which `user` and `auth` belong. By default, the current one. */
  signIn?: AbortSignal;
  errorCallback?: (failure: unknown) => void;
  logger?: Logger;
  /**
   * Whether GraphQL errors make the request fail. By default, the request returns the partial data.
   */
  throwOnError?: boolean;
  /**
   * Called with the data of a partial response and its errors. Its result is returned to the
   * caller. If it returns undefined, the request fails.
   */
  completeData?: (partial: Data, errors: FieldErrors) => Data | undefined;
  /** Milliseconds. By default, mutations have none, because their result would be unknown. */
  timeout?: number;
  additionalHeaders?: HeaderMap;
  refresh?: OAuth2['refresh'];
  emitEvent?: DataLayer['emitEvent'];
  traceUtilities?: TraceUtilities;
};

const consoleLogger: Logger = {
  info: (item) => console.log(item),
  warn: (item) => console.warn(item),
  error: (item) => console.error(item),
  forceFlush: noop,
};

/** The parts of the `auth` state that a request depends on. */
const readCredentials = ({ oAuth2Tokens, tokens, gsmSessionId }: RootState['auth']) => ({
  token: oAuth2Tokens?.accessToken ?? tokens?.oauth,
  trackingId: tokens?.profile?.tracking_id,
  sessionId: gsmSessionId,
});

const findTokenNewerThan = (token: string) => (_: unknown, getState: () => RootState) => {
  const { token: stored } = readCredentials(getState().auth);
  return stored === token ? undefined : stored;
};

/** Returns a function that sends this operation to the gateway and returns the response's data. */
export function createGatewayRequest<Data, Variables = Record<string, unknown>>({
  query,
  user,
  auth,
  dispatch,
  signIn = getSignInSignal(),
  errorCallback,
  logger = consoleLogger,
  throwOnError = false,
  completeData = (partial) => partial,
  timeout = isMutation(query) ? NO_TIMEOUT : getBlockingTimeout(),
  additionalHeaders,
  refresh,
  emitEvent,
  traceUtilities,
}: GatewayRequestOptions<Data>) {
  return async (variables?: Variables): Promise<Data> => {
    if (signIn.aborted) throw new SignedOut();
    const { token, trackingId, sessionId } = readCredentials(auth);
    if (!token) throw new Error('No token provided, so cannot execute request');

    const correlationId = createUuid();
    const isStubbed = getIsStubbedVantor();
    const headers = isStubbed
      ? await getGatewayHeadersForStubbedVantor({ gsmSessionId: sessionId })
      : { ...getGatewayHeaders(query, user, token, trackingId, sessionId), ...additionalHeaders };
    const errorData: ErrorData = getErrorData({
      user,
      gsmSessionId: sessionId,
      query,
      correlationId,
    });

    const client = createHttpClient({ headers, timeout, withCredentials: !isStubbed });
    injectInterceptors(client, refresh, emitEvent, () => dispatch(findTokenNewerThan(token)));
    if (buildSettings.DEBUG_INTERCEPTOR_ENABLED) debugInterceptor(client);

    const name = extractQueryNameFrom(query);
    const trace = await traceRequest(ActionType.VANTOR, name, traceUtilities);

    try {
      const post = (signal: AbortSignal) =>
        client.post(
          KovaEnvironmentVariables.getValue('VANTOR_API_URL') ?? '',
          { query, variables },
          {
            headers: {
              'x-request-id': correlationId,
              ...(trace && { traceparent: trace.traceparent, 'x-emb-path': `/graphql${name}` }),
            },
            signal: isMutation(query) ? undefined : signal,
          },
        );
      const response = await sendForCustomer(post, signIn);
      const { data, errors } = response.data;
      if (isDefined(errors)) {
        errorData.vantorErrorCount = countVantorErrors(errors);
        logRequestError(
          { key: `${EventType.VANTOR_SUCCESS}.errors`, message: logMessages.vantor.resolverError },
          errorData,
          logger,
        );
        const usable = throwOnError || !isDefined(data) ? undefined : completeData(data, errors);
        if (usable === undefined) throw new VantorError(logMessages.vantor.error, errors, query);
        return usable;
      }
      // A hotspot can respond with a web page, for example.
      if (!isDefined(data)) throw new VantorError(logMessages.vantor.error, [], query);
      setAndSyncSessionId(response.headers, dispatch, sessionId);
      return data;
    } catch (failure) {
      // Another request may have signed the customer out a moment ago.
      if (signIn.aborted) throw new SignedOut();
      errorCallback?.(failure);
      const { actionId, message } = loggingDetailsMap[getErrorType(failure)];
      logRequestError({ key: actionId.type, message }, { ...errorData, error: failure }, logger);
      throw failure;
    } finally {
      trace?.end();
    }
  };
}
