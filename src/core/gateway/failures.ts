import { isAxiosError } from 'axios';
import { logMessages } from 'config/copy/logMessages';
import type { Logger } from 'core/logger/useLogger';
import type { RootState } from 'core/store';
import { describeFailure, withoutSecrets } from 'helpers/describeFailure';
import { EventType } from 'helpers/logKeys';
import { getOperationName } from './documents';

const texts = logMessages.vantor;

/** What callers that cannot use a partial answer get for an answer with GraphQL errors. */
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

/** The ways in which a call fails, as the log tells them. */
export const VantorRequestError = {
  Timeout: { key: EventType.HTTP_TIMEOUT, message: texts.axiosTimeoutError },
  Unauthenticated: {
    key: EventType.VANTOR_UNAUTHENTICATED_ERROR,
    message: texts.unauthenticatedError,
  },
  Network: { key: EventType.VANTOR_HTTP_NETWORK_ERROR, message: texts.axiosError },
  Unknown: { key: EventType.UNKNOWN_HTTP_ERROR, message: texts.unknownError },
};

/** An error in the gateway's own form. */
const isVantorError = (value: unknown) =>
  ['callId', 'sessionId', 'message'].every((member) => Object.hasOwn(Object(value), member));

export const countVantorErrors = (errors: unknown) =>
  Array.isArray(errors) ? errors.filter(isVantorError).length : undefined;

// Which of the codes it is depends on how the client reaches the network here.
const timeoutCodes: readonly unknown[] = ['ECONNABORTED', 'ETIMEDOUT'];

const isRequestTimeoutError = (failure: unknown) =>
  isAxiosError(failure) &&
  timeoutCodes.includes(failure.code) &&
  failure.message.includes('timeout');

/** The gateway does not know the customer any more: they are to sign in again. */
export function isVantorUnauthenticatedCall(failure: unknown): boolean {
  const errors: unknown = isAxiosError(failure) && failure.response?.data?.errors;
  return (
    Array.isArray(errors) && errors.some((error) => error?.message === texts.unauthenticatedError)
  );
}

function getErrorType(failure: unknown) {
  if (isRequestTimeoutError(failure)) return VantorRequestError.Timeout;
  if (isVantorUnauthenticatedCall(failure)) return VantorRequestError.Unauthenticated;
  if (isAxiosError(failure)) return VantorRequestError.Network;
  return VantorRequestError.Unknown;
}

function getRequestErrorData(failure: unknown) {
  if (failure instanceof VantorError) {
    return { vantorErrorCount: countVantorErrors(failure.errors) };
  }
  if (!isAxiosError(failure)) return {};
  return {
    code: failure.code,
    status: failure.response?.status,
    vantorErrorCount: countVantorErrors(failure.response?.data?.errors),
  };
}

type Call = {
  user: RootState['user'];
  sessionId?: string;
  query: string;
  correlationId: string;
};

/** What the log is to know of a call, should it fail. */
export const describeCall = ({ user, sessionId, query, correlationId }: Call) => ({
  correlationId,
  sessionId,
  custom: {
    operationName: getOperationName(query) ?? texts.operationNameNotFound,
    kovaTimestamp: Math.floor(Date.now() / 1000),
    locale: user.locale,
    isFirstVisit: user.isFirstVisit,
    isAuthenticated: user.isAuthenticated,
    canAccessApp: user.canAccessApp,
    canSignCCA: user.canSignCCA,
    additionalPermissions: user.additionalPermissions,
  },
});

export function logRequestError(
  failure: unknown,
  { custom, ...call }: ReturnType<typeof describeCall>,
  logger: Logger,
) {
  const isError = failure instanceof Error;
  logger.error({
    ...getErrorType(failure),
    ...call,
    stack: isError && failure.stack ? withoutSecrets(failure.stack) : undefined,
    custom: {
      ...custom,
      ...getRequestErrorData(failure),
      ...(isError && { name: failure.name, message: describeFailure(failure).message }),
    },
  });
}
