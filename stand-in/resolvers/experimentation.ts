import type { Experiment, ExperimentsInput } from 'core/gateway/schema';
import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { decide } from '../experiments/decisions';
import type { Call } from './call';

export const experimentation = {
  Query: { experimentation: () => ({}) },
  Experimentation: {
    // The audience in the request is ignored. The app only sends an audience that the customer
    // belongs to, so it would not change any decision.
    experiments: (
      _: unknown,
      { input }: { input: ExperimentsInput },
      { persona }: Call,
    ): Experiment[] =>
      Object.values(ExperimentNames)
        .filter(
          (name) => input.experimentNames.length === 0 || input.experimentNames.includes(name),
        )
        .map((name) => ({
          experimentName: name,
          decision: decide(name, persona.experiments),
          variables: [],
        })),
  },
};
