import type { Experiment, ExperimentsInput } from 'core/gateway/schema';
import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { decide } from '../experiments/decisions';
import type { Call } from '../services/gateway';

export const experimentation = {
  Query: { experimentation: () => ({}) },
  Experimentation: {
    // Ignores the audience: the app sends it only for customers who belong to it, so it changes no
    // decision.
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
          decision: decide(name, persona.id),
          variables: [],
        })),
  },
};
