import type { QueryClient, QueryKey } from '@tanstack/react-query';
import { KovaRemoteConfig } from 'config/remote';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLogger } from 'core/logger/useLogger';
import { useOAuth2 } from 'core/session/useOAuth2';
import { type RootState, useAppDispatch } from 'core/store';
import { MINIMUM_ALLOWED_TIMEOUT } from 'helpers/timeLimits';
import { useStore } from 'react-redux';
import { type BasketData, completeBasket } from './completeBasket';
import { completeResponse, type FieldErrors, PartialResponse } from './completeResponse';
import { createGatewayRequest } from './createGatewayRequest';
import { isMutation } from './documents';
import { failedRefetches, findGaps } from './failures';
import { logoutOnNoAuth } from './logoutOnNoAuth';
import { determineTimeout, getBlockingTimeout, getCorvTimeout, NO_TIMEOUT } from './timeouts';
import { useSignInSignal } from './useSignInSignal';

/**
 * Returns a function that reads the customer's data and token when the request is sent. If components
 * subscribed to them, each change would re-render all open screens.
 */
function useRequestOptions(query: string) {
  const { refresh, logout } = useOAuth2();
  const { getState } = useStore<RootState>();
  const options = {
    query,
    dispatch: useAppDispatch(),
    signIn: useSignInSignal(),
    logger: useLogger(),
    emitEvent: useDataLayer().emitEvent,
    refresh,
    errorCallback: (failure: unknown) => logoutOnNoAuth(failure, logout),
  };
  return () => {
    const { user, auth } = getState();
    return { ...options, user, auth };
  };
}

/** The context that the query cache passes to a request. A mutation has no `queryKey`. */
type Caller = { client?: QueryClient; queryKey?: QueryKey };

/** Returns the partial response to a change, or undefined if the change counts as failed. */
type AcceptChange<Data> = (partial: Data, errors: FieldErrors) => Data | undefined;

/**
 * Returns a function that sends requests to the main gateway. If the response to a query is
 * partial, what failed is filled in from the last response. The query then has both data and an
 * error. It has only the error if a field that the screens cannot do without remains unknown.
 */
export function useGatewayRequest<Data, Variables>(
  document: string,
  changeTimeout = determineTimeout(KovaRemoteConfig.REQUEST_TIMEOUT, MINIMUM_ALLOWED_TIMEOUT),
  acceptChange: AcceptChange<Data> = (partial) => partial,
) {
  const { startTrace, endTrace } = useDataLayer();
  const getOptions = useRequestOptions(document);
  return async (variables?: Variables, { client, queryKey }: Caller = {}) => {
    const query = queryKey && client?.getQueryCache().find({ queryKey, exact: true });
    const updatesBefore = query?.state.dataUpdateCount;
    function fail(failure: Error): never {
      if (query?.state.data !== undefined) failedRefetches.add(failure);
      throw failure;
    }
    let gaps: FieldErrors = [];
    const data = await createGatewayRequest<Data, Variables>({
      ...getOptions(),
      timeout: isMutation(document) ? changeTimeout : getBlockingTimeout(),
      traceUtilities: { startTrace, endTrace },
      completeData(partial, errors) {
        gaps = findGaps(errors);
        return queryKey
          ? completeResponse(document, partial, gaps, query?.state.data)
          : acceptChange(partial, errors);
      },
    })(variables).catch(fail);
    if (!query || gaps.length === 0) return data;
    // A later request may have updated the query in the meantime.
    if (query.state.dataUpdateCount === updatesBefore) {
      // Data that was filled in keeps its age, so that it is discarded after 30 days.
      const updatedAt = query.state.dataUpdatedAt || Date.now();
      client?.setQueryData(queryKey, data, { updatedAt });
    }
    return fail(new PartialResponse(gaps));
  };
}

/** For changes that block the screen until they end. */
export const useBlockingRequest = <Data, Variables>(
  document: string,
  acceptChange?: AcceptChange<Data>,
) => useGatewayRequest<Data, Variables>(document, getBlockingTimeout(), acceptChange);

export function useBasketRequest<Data, Variables>(document: string) {
  const { startTrace, endTrace } = useDataLayer();
  const getOptions = useRequestOptions(document);
  return (variables?: Variables) =>
    createGatewayRequest<BasketData<Data>, Variables>({
      ...getOptions(),
      timeout: getBlockingTimeout(),
      traceUtilities: { startTrace, endTrace },
      completeData: (partial, errors) => completeBasket(document, partial, errors),
    })(variables);
}

/** Sends requests to the home Wi-Fi platform. A partial response counts as an error. */
export function useCorvRequest<Data, Variables>(document: string) {
  const getOptions = useRequestOptions(document);
  return (variables?: Variables) =>
    createGatewayRequest<Data, Variables>({
      ...getOptions(),
      timeout: getCorvTimeout() || (isMutation(document) ? NO_TIMEOUT : getBlockingTimeout()),
      throwOnError: true,
    })(variables);
}
