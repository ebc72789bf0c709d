import type { Experiment, ExperimentsInput } from 'core/gateway/schema';
import { decide, experimentNames } from '../experiments/decisions';
import type { Call } from './call';

export const experimentation = {
  Query: { experimentation: () => ({}) },
  Experimentation: {
    experiments: (
      _: unknown,
      { input }: { input: ExperimentsInput },
      { persona }: Call,
    ): Experiment[] =>
      experimentNames
        .filter(
          (name) => input.experimentNames.length === 0 || input.experimentNames.includes(name),
        )
        .map((name) => ({
          experimentName: name,
          decision: decide(name, persona.experiments, input.audience?.attributes?.context),
          variables: [],
        })),
  },
};
