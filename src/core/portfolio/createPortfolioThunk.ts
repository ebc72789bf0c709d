import { createAsyncThunk } from '@reduxjs/toolkit';
import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { completeResponse } from 'core/gateway/completeResponse';
import { createGatewayRequest } from 'core/gateway/createGatewayRequest';
import { findGaps } from 'core/gateway/failures';
import type { HeaderMap } from 'core/gateway/headers';
import { createLogger } from 'core/logger/createLogger';
import { logFailedRequest } from 'core/salesSession/startJourney';
import { SignedOut } from 'core/session/sendForCustomer';
import type { OAuth2 } from 'core/session/useOAuth2';
import type { AppDispatch, RootState } from 'core/store';

/** Functions from React contexts, which the store cannot access. Each caller passes them in. */
export type Caller = { refresh?: OAuth2['refresh']; emitEvent?: DataLayer['emitEvent'] };

type Operation = {
  query: string;
  variables: object;
  /** The last response, which replaces what is missing in a partial one. */
  last?: unknown;
  additionalHeaders?: HeaderMap;
};

type Tools = {
  caller: Caller;
  dispatch: AppDispatch;
  getState(): RootState;
  request<Data>(operation: Operation): Promise<{ data: Data; isPartial: boolean }>;
};

const logger = createLogger();

/**
 * Creates a thunk that fetches data for the store. If the customer signs out during the request,
 * its result is discarded.
 */
export const createPortfolioThunk = <Result, Argument extends object>(
  type: string,
  fetch: (argument: Omit<Argument & Caller, keyof Caller>, tools: Tools) => Promise<Result>,
  toRejection: (failure: unknown) => unknown,
) =>
  createAsyncThunk<Result, Argument & Caller, { state: RootState; dispatch: AppDispatch }>(
    type,
    async ({ refresh, emitEvent, ...argument }, { dispatch, getState, rejectWithValue }) => {
      const caller = { refresh, emitEvent };

      async function request<Data>({ variables, last, ...operation }: Operation) {
        const { user, auth } = getState();
        const settings = { user, auth, dispatch, logger, errorCallback: logFailedRequest };
        let isPartial = false;
        const data = await createGatewayRequest<Data, object>({
          ...operation,
          ...settings,
          ...caller,
          completeData(partial, errors) {
            const gaps = findGaps(errors);
            isPartial = gaps.length > 0;
            return completeResponse(operation.query, partial, gaps, last);
          },
        })(variables);
        return { data, isPartial };
      }

      try {
        return await fetch(argument, { caller, dispatch, getState, request });
      } catch (failure) {
        if (failure instanceof SignedOut) throw failure;
        return rejectWithValue(toRejection(failure));
      }
    },
  );
