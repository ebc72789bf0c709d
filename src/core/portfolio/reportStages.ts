import type { Action } from '@reduxjs/toolkit';
import { getSignInSignal } from 'core/session/currentSignIn';
import type { AppDispatch, RootState } from 'core/store';
import type { Stages } from 'core/store/portfolioSlice';

/**
 * Creates a thunk that also reports its stages to the store. With `createAsyncThunk`, the query
 * cache would not get the original failure, by which it decides on a retry. That failure must not
 * be in an action, because it contains the access token.
 */
export const reportStages =
  <Data, Result extends Data>(
    { pending, fulfilled, rejected }: Stages<Data>,
    describe: (failure: unknown) => unknown,
    fetch: (dispatch: AppDispatch, getState: () => RootState) => Promise<Result>,
  ) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const signIn = getSignInSignal();
    const report = (stage: Action) => !signIn.aborted && dispatch(stage);

    report(pending());
    try {
      const result = await fetch(dispatch, getState);
      report(fulfilled(result));
      return result;
    } catch (failure) {
      // A journey that could not be started has already described its failure.
      report(rejected(failure instanceof Error ? describe(failure) : failure));
      throw failure;
    }
  };
