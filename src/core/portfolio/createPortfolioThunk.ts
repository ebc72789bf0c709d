import { createAsyncThunk } from '@reduxjs/toolkit';
import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { createGatewayRequest } from 'core/gateway/createGatewayRequest';
import type { HeaderMap } from 'core/gateway/headers';
import { createLogger } from 'core/logger/createLogger';
import { logFailedRequest } from 'core/salesSession/startJourney';
import { rememberSignIn } from 'core/session/signInNumber';
import type { OAuth2 } from 'core/session/useOAuth2';
import type { AppDispatch, RootState } from 'core/store';

/** Functions from React contexts, which the store cannot access. Each caller passes them in. */
export type Caller = { refresh?: OAuth2['refresh']; emitEvent?: DataLayer['emitEvent'] };

type Operation = {
  query: string;
  variables: object;
  throwOnError: boolean;
  additionalHeaders?: HeaderMap;
};

type Tools = {
  caller: Caller;
  dispatch: AppDispatch;
  getState(): RootState;
  request<Data>(operation: Operation): Promise<Data>;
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
      const isSameSignIn = rememberSignIn();
      const caller = { refresh, emitEvent };

      function request<Data>({ variables, ...operation }: Operation) {
        const { user, auth } = getState();
        const settings = { user, auth, dispatch, logger, errorCallback: logFailedRequest };
        return createGatewayRequest<Data, object>({ ...operation, ...settings, ...caller })(
          variables,
        );
      }

      try {
        const result = await fetch(argument, { caller, dispatch, getState, request });
        if (isSameSignIn()) return result;
      } catch (failure) {
        if (isSameSignIn()) return rejectWithValue(toRejection(failure));
      }
      throw new Error('The customer has signed out');
    },
  );
