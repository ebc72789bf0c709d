import { createAsyncThunk } from '@reduxjs/toolkit';
import { isAxiosError } from 'axios';
import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { createGatewayRequest } from 'core/gateway/createGatewayRequest';
import { ORVO_SESSION_CONTEXT } from 'core/gateway/headers';
import { isOutdated } from 'core/gateway/setAndSyncSessionId';
import { getBlockingTimeout } from 'core/gateway/timeouts';
import { createLogger } from 'core/logger/createLogger';
import {
  StartJourneyDocument,
  type StartJourneyMutation,
  type StartJourneyMutationVariables,
} from 'core/operations/startJourney.generated';
import type { OAuth2 } from 'core/session/useOAuth2';
import type { AppDispatch, RootState } from 'core/store';
import { getIsSessionExpired } from 'core/store/getIsSessionExpired';
import {
  type JourneyIntent,
  type SessionContext,
  sessionContext,
} from 'core/store/sessionContexts';
import { convertErrorToString, describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';

type JourneyVariables = StartJourneyMutationVariables & {
  context: SessionContext;
  intent: JourneyIntent;
};

type Journey = JourneyVariables & {
  refresh?: OAuth2['refresh'];
  emitEvent?: DataLayer['emitEvent'];
};

type StartedJourney = {
  result: StartJourneyMutation;
  sessionContext: SessionContext;
  /** True if the session contexts in the store are still valid. */
  existingSession?: boolean;
};

const logger = createLogger();

const describeLiveJourney = ({ auth, user }: RootState): StartJourneyMutation => ({
  sales: {
    journeyManagement: {
      start: { sessionId: auth.gsmSessionId ?? null, intent: { locale: user.locale } },
    },
  },
});

/** Returns the response to a failed request, or the error message if there was no response. */
export const getRejection = (failure: unknown): unknown =>
  isAxiosError(failure) && failure.response ? failure.response.data : convertErrorToString(failure);

/**
 * Only logs the error. Requests from a screen sign the customer out if the session is no longer
 * valid, but requests from the store must not.
 */
export const logFailedRequest = (failure: unknown) =>
  logError('Unauthorized or network error', describeFailure(failure));

/** Starts a sales journey in the gateway's sales session, unless that journey is already open. */
export const startJourney = createAsyncThunk<
  StartedJourney,
  Journey,
  { state: RootState; dispatch: AppDispatch }
>(
  'user/startJourney',
  async ({ refresh, emitEvent, ...variables }, { dispatch, getState, rejectWithValue }) => {
    const { context } = variables;
    const { user, auth } = getState();
    if (user.sessionContexts[context] && !getIsSessionExpired(auth)) {
      return {
        result: describeLiveJourney(getState()),
        sessionContext: context,
        existingSession: true,
      };
    }

    const request = createGatewayRequest<StartJourneyMutation, JourneyVariables>({
      query: StartJourneyDocument,
      user,
      auth,
      dispatch,
      logger,
      throwOnError: true,
      timeout: getBlockingTimeout(),
      additionalHeaders:
        context === sessionContext.default ? undefined : { [ORVO_SESSION_CONTEXT]: context },
      refresh,
      emitEvent,
      errorCallback: logFailedRequest,
    });

    try {
      const result = await request(variables);
      const startedIn = result.sales?.journeyManagement?.start?.sessionId ?? null;
      const held = getState().auth.gsmSessionId;
      const existingSession = isOutdated(startedIn, auth.gsmSessionId, held);
      return { result, sessionContext: context, existingSession };
    } catch (failure) {
      return rejectWithValue(getRejection(failure));
    }
  },
);
