import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { KovaRemoteConfig } from 'config/remote';

/** The value is in the field that matches its type. */
type ExperimentVariable = {
  key: string;
  stringValue?: string | null;
  boolValue?: boolean | null;
  intValue?: number | null;
  floatValue?: number | null;
};

export type Experiment = {
  experimentName: string;
  /** "on", "off" or the name of a variant. */
  decision?: string | null;
  variables?: ExperimentVariable[] | null;
};

type ExperimentationState = {
  experiments?: Experiment[];
  status: 'initial' | 'pending' | 'fulfilled' | 'rejected';
  /** Epoch milliseconds. */
  lastUpdated?: number;
  error?: string;
};

const initialState: ExperimentationState = { experiments: [], status: 'initial' };

type Outcome<Payload, Name extends string> = PayloadAction<
  Payload,
  `experimentation/fetchExperiments/${Name}`
> & { meta?: { aborted?: boolean } };

export const experimentationSlice = createSlice({
  name: 'experimentation',
  initialState,
  reducers: {
    setExperimentDecision: (
      { experiments },
      { payload }: PayloadAction<Pick<Experiment, 'experimentName' | 'decision'>>,
    ) => {
      const held = experiments?.find(
        ({ experimentName }) => experimentName === payload.experimentName,
      );
      if (held) held.decision = payload.decision;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase('experimentation/fetchExperiments/pending', (state) => {
        state.status = 'pending';
      })
      .addCase(
        'experimentation/fetchExperiments/fulfilled',
        (state, { payload }: Outcome<Experiment[] | undefined, 'fulfilled'>) => {
          state.experiments = payload;
          state.status = 'fulfilled';
          state.lastUpdated = Date.now();
        },
      )
      .addCase(
        'experimentation/fetchExperiments/rejected',
        (state, { payload, meta }: Outcome<string, 'rejected'>) => {
          if (meta?.aborted) return;
          state.status = 'rejected';
          state.error = payload;
        },
      ),
});

export const { setExperimentDecision } = experimentationSlice.actions;

type State = { experimentation: ExperimentationState };

const none: Experiment[] = [];

export const selectExperiments = ({ experimentation }: State) =>
  experimentation.experiments ?? none;

export const selectExperimentNames = createSelector([selectExperiments], (experiments) =>
  experiments.map(({ experimentName }) => experimentName),
);

export const selectLastUpdateTime = ({ experimentation }: State) => experimentation.lastUpdated;

export const selectCheckUpdateRequired = (state: State) => {
  const lastUpdated = selectLastUpdateTime(state);
  if (!lastUpdated) return false;
  const wholeMinutes = Math.trunc((Date.now() - lastUpdated) / 60_000);
  return wholeMinutes >= KovaRemoteConfig.EXPERIMENT_CACHE_TIME_IN_MINUTES;
};
