import { createAsyncThunk } from '@reduxjs/toolkit';
import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { createGatewayRequest } from 'core/gateway/createGatewayRequest';
import { type ExperimentsInput, Project } from 'core/gateway/schema';
import { createLogger } from 'core/logger/createLogger';
import {
  ExperimentsDocument,
  type ExperimentsQuery,
  type ExperimentsQueryVariables,
} from 'core/operations/experiments.generated';
import { getSignInSignal } from 'core/session/currentSignIn';
import type { OAuth2 } from 'core/session/useOAuth2';
import type { AppDispatch, RootState } from 'core/store';
import type { Experiment } from 'core/store/experimentationSlice';
import { isNotEmpty } from 'helpers/values';
import { readPopulators } from './readPopulators';

type FetchOptions = {
  input: ExperimentsInput;
  refresh?: OAuth2['refresh'];
  emitEvent?: DataLayer['emitEvent'];
};

/** Requests all experiments of the app, because the list of names is empty. */
export const allExperiments: ExperimentsInput = { project: Project.VeDezoZaz, experimentNames: [] };

/**
 * Fetches the experiment decisions and replaces the stored ones. If the request fails, the stored
 * ones stay.
 */
export const fetchExperiments = createAsyncThunk<
  Experiment[] | undefined,
  FetchOptions,
  { state: RootState; dispatch: AppDispatch; rejectValue: string }
>('experimentation/fetchExperiments', async ({ input, refresh, emitEvent }, thunk) => {
  const { user, auth } = thunk.getState();
  const logger = createLogger();
  const request = createGatewayRequest<ExperimentsQuery | null, ExperimentsQueryVariables>({
    query: ExperimentsDocument,
    user,
    auth,
    dispatch: thunk.dispatch,
    logger,
    throwOnError: true,
    refresh,
    emitEvent,
    errorCallback: () => console.error('Unauthorized or network error'),
  });
  const populators = readPopulators(() => logger.error('Error parsing experiment populators'));

  const signIn = getSignInSignal();
  try {
    const response = await request({
      input: isNotEmpty(populators) ? { ...input, audience: { populators } } : input,
    });
    return response?.experimentation?.experiments ?? undefined;
  } catch (failure) {
    return thunk.rejectWithValue(
      failure instanceof Error
        ? failure.message
        : 'Unknown error encountered when fetching experiments',
    );
  } finally {
    if (signIn.aborted) thunk.abort();
  }
});
