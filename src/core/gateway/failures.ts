import { isAxiosError } from 'axios';
import { logMessages } from 'config/copy/logMessages';
import type { Logger } from 'core/logger/useLogger';
import type { RootState } from 'core/store';
import { convertErrorToString, withoutSecrets } from 'helpers/describeFailure';
import { commonErrors } from 'helpers/logKeys';
import { TimedOut } from 'helpers/within';
import type { FieldErrors } from './completeResponse';
import { getOperationName } from './documents';

/** Thrown for a response with GraphQL errors if the caller cannot use partial data. */
export class VantorError extends Error {
  override name = 'VanTorError';

  constructor(
    message: string,
    readonly errors: unknown,
    readonly query: string,
  ) {
    super(message);
  }
}

export enum VantorRequestError {
  Timeout,
  Unauthenticated,
  Network,
  Unknown,
}

export const loggingDetailsMap = {
  [VantorRequestError.Timeout]: {
    actionId: commonErrors.httpTimeoutError,
    message: logMessages.vantor.axiosTimeoutError,
  },
  [VantorRequestError.Unauthenticated]: {
    actionId: commonErrors.vantorUnauthenticatedError,
    message: logMessages.vantor.unauthenticatedError,
  },
  [VantorRequestError.Network]: {
    actionId: commonErrors.vantorHttpNetworkError,
    message: logMessages.vantor.axiosError,
  },
  [VantorRequestError.Unknown]: {
    actionId: commonErrors.unknownError,
    message: logMessages.vantor.unknownError,
  },
};

/** True if the error has the gateway's own format. */
export const isVantorError = (value: unknown) =>
  ['callId', 'sessionId', 'message'].every((member) => Object.hasOwn(Object(value), member));

export const countVantorErrors = (errors: unknown) =>
  Array.isArray(errors) ? errors.filter(isVantorError).length : undefined;

// Axios reports a timeout with one of these codes, depending on its HTTP adapter.
const timeoutCodes: readonly unknown[] = ['ECONNABORTED', 'ETIMEDOUT'];

export const isRequestTimeoutError = (failure: unknown) =>
  isAxiosError(failure) &&
  timeoutCodes.includes(failure.code) &&
  failure.message.includes('timeout');

/**
 * True if there was no response. Usually the device is on a network that has no internet access.
 */
const hasNoResponse = (failure: unknown) => isAxiosError(failure) && !failure.response;

/** The failures of queries that have data to show. `healQueries` retries them later. */
export const failedRefetches = new WeakSet<object>();

/**
 * For the `retry` option of a query. A timeout is not retried, because the customer has already
 * waited for a minute.
 */
export const limitRetries = (most: number) => (failures: number, failure: unknown) =>
  failures < most && !isRequestTimeoutError(failure) && !failedRefetches.has(Object(failure));

/**
 * False for a refusal, such as the status 404, which a retry would only repeat. After a 401, the retry
 * may have a new access token.
 */
export function mayPass(failure: unknown) {
  const status = isAxiosError(failure) ? (failure.response?.status ?? 0) : 0;
  return status < 400 || status >= 500 || [401, 408, 429].includes(status);
}

const hasCode = (codes: readonly unknown[]) => (error: FieldErrors[number]) =>
  [error?.extensions?.code, error?.cause?.errorCodes].flat().some((code) => codes.includes(code));

export const isNotFound = hasCode(['NOT_FOUND', 404]);
/** True if the customer may not do this, or if the input is invalid. */
export const isRejected = hasCode(['FORBIDDEN', 'BAD_USER_INPUT', 403]);

/**
 * True if the gateway has refused a field, for example because the customer may no longer see their
 * bills. The null in its place is then an answer, and not a gap.
 */
const isRefusal = (error: FieldErrors[number]) => isNotFound(error) || isRejected(error);

/** Returns the errors that stand for missing data. A refusal is an answer. */
export const findGaps = (errors: FieldErrors): FieldErrors =>
  errors.filter((error) => !isRefusal(error));

/** Bad gateway and gateway timeout: the gateway got no response from the service behind it. */
const lostBehindGateway: readonly unknown[] = [502, 504];

/** True if a change failed without a result, so that the gateway might have made it all the same. */
export const isResultUnknown = (failure: unknown) =>
  failure instanceof TimedOut ||
  hasNoResponse(failure) ||
  (isAxiosError(failure) && lostBehindGateway.includes(failure.response?.status));

/** True if the gateway no longer accepts the customer's session, so they must sign in again. */
export function isVantorUnauthenticatedCall(failure: unknown): boolean {
  // Only with an error status. With the status 200, a part of the response may still be usable.
  const errors: unknown = isAxiosError(failure) && failure.response?.data?.errors;
  return (
    Array.isArray(errors) &&
    errors.some((error) => error?.message === logMessages.vantor.unauthenticatedError)
  );
}

export function getErrorType(failure: unknown): VantorRequestError {
  if (isRequestTimeoutError(failure)) return VantorRequestError.Timeout;
  if (isVantorUnauthenticatedCall(failure)) return VantorRequestError.Unauthenticated;
  if (isAxiosError(failure)) return VantorRequestError.Network;
  return VantorRequestError.Unknown;
}

export function getRequestErrorData(failure: unknown) {
  if (!isAxiosError(failure)) return {};
  return {
    code: failure.code,
    status: failure.response?.status,
    vantorErrorCount: countVantorErrors(failure.response?.data?.errors),
  };
}

type Call = {
  user: RootState['user'];
  gsmSessionId?: string | null;
  query: string;
  correlationId: string;
};

/** Returns the details to log if this request fails. */
export function getErrorData({ user, gsmSessionId, query, correlationId }: Call) {
  const { locale, isFirstVisit, isAuthenticated, canAccessApp, canSignCCA, additionalPermissions } =
    user;
  return {
    userState: {
      locale,
      isFirstVisit,
      isAuthenticated,
      canAccessApp,
      canSignCCA,
      additionalPermissions,
    },
    timestamp: Math.floor(Date.now() / 1000),
    operationName: getOperationName(query) ?? logMessages.vantor.operationNameNotFound,
    correlationId,
    sessionId: gsmSessionId ?? undefined,
  };
}

export type ErrorData = ReturnType<typeof getErrorData> & {
  vantorErrorCount?: number;
  error?: unknown;
};

export function logRequestError(
  { key, message }: { key: string; message: string },
  { error, userState, timestamp, correlationId, sessionId, ...call }: ErrorData,
  logger: Logger,
) {
  const isError = error instanceof Error;
  logger.error({
    message,
    key,
    correlationId,
    sessionId,
    stack: isError && error.stack ? withoutSecrets(error.stack) : undefined,
    custom: {
      ...call,
      kovaTimestamp: timestamp,
      ...getRequestErrorData(error),
      ...(isError && { name: error.name, message: convertErrorToString(error) }),
      ...userState,
    },
  });
}
