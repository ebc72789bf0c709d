import type { QueryClient, QueryKey } from '@tanstack/react-query';
import { KovaRemoteConfig } from 'config/remote';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLogger } from 'core/logger/useLogger';
import { logoutOnNoAuth } from 'core/session/logoutOnNoAuth';
import { useOAuth2 } from 'core/session/useOAuth2';
import { type RootState, useAppDispatch, useAppSelector } from 'core/store';
import { shallowEqual, useStore } from 'react-redux';
import { createGatewayRequest, NO_TIMEOUT, readCredentials } from './createGatewayRequest';
import { fillGaps } from './fillGaps';

export const MINIMUM_ALLOWED_TIMEOUT = 60_000;
export const MINIMUM_ALLOWED_CORV_TIMEOUT = 10_000;

/** A shorter time-out than the minimum means none at all. */
export const determineTimeout = (value: number, minimum: number) =>
  value >= minimum ? value : NO_TIMEOUT;

/** Each answer notes its time in `auth`, which must not redraw all that asks the gateway. */
const hasSameCredentials = (one: RootState['auth'], other: RootState['auth']) =>
  one === other || shallowEqual(readCredentials(one), readCredentials(other));

function useRequestOptions(query: string) {
  const { refresh, logout } = useOAuth2();
  return {
    query,
    user: useAppSelector(({ user }) => user),
    auth: useAppSelector(({ auth }) => auth, hasSameCredentials),
    dispatch: useAppDispatch(),
    logger: useLogger(),
    emitEvent: useDataLayer().emitEvent,
    refresh,
    errorCallback: (failure: unknown) => logoutOnNoAuth(failure, logout),
  };
}

/** What the query cache hands to a request. A change has no `queryKey`. */
type Caller = { client?: QueryClient; queryKey?: QueryKey };

/**
 * Returns a request to the main gateway. If the response to a query is partial, what is missing is
 * filled in from the last response.
 */
export function useGatewayRequest<Data, Variables>(
  document: string,
  timeout = determineTimeout(KovaRemoteConfig.REQUEST_TIMEOUT, MINIMUM_ALLOWED_TIMEOUT),
) {
  const { startTrace, endTrace } = useDataLayer();
  const options = useRequestOptions(document);
  return (variables?: Variables, { client, queryKey }: Caller = {}) =>
    createGatewayRequest<Data, Variables>({
      ...options,
      timeout,
      traceUtilities: { startTrace, endTrace },
      completeData: (partial) =>
        queryKey ? fillGaps(partial, client?.getQueryData<Data>(queryKey)) : partial,
    })(variables);
}

/** For what keeps the screen covered until it is done: the wait always has an end. */
export const getBlockingTimeout = () =>
  Math.max(KovaRemoteConfig.REQUEST_TIMEOUT, MINIMUM_ALLOWED_TIMEOUT);

export const useBlockingRequest = <Data, Variables>(document: string) =>
  useGatewayRequest<Data, Variables>(document, getBlockingTimeout());

/** Asks for the basket of the sales session that is held at that moment, which may be a new one. */
export function useBasketRequest<Data, Variables>(document: string) {
  const { startTrace, endTrace } = useDataLayer();
  const options = useRequestOptions(document);
  const store = useStore<RootState>();
  return (variables?: Variables) =>
    createGatewayRequest<Data, Variables>({
      ...options,
      auth: store.getState().auth,
      timeout: getBlockingTimeout(),
      traceUtilities: { startTrace, endTrace },
    })(variables);
}

const corvTimeout = determineTimeout(
  KovaRemoteConfig.CORV_REQUEST_TIMEOUT,
  MINIMUM_ALLOWED_CORV_TIMEOUT,
);

/** Asks the home Wi-Fi platform, where half an answer is a failure. */
export function useCorvRequest<Data, Variables>(document: string) {
  return createGatewayRequest<Data, Variables>({
    ...useRequestOptions(document),
    timeout: corvTimeout,
    throwOnError: true,
  });
}
