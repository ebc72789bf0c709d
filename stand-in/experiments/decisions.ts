import { type ExperimentName, ExperimentNames } from 'telemetry/experiments/ExperimentNames';

export type Decisions = Partial<Record<ExperimentName, string>>;

/** The decisions for customers who have none of their own. Unlisted experiments are "on". */
const defaults: Decisions = {
  [ExperimentNames.RAG_STATUS_GUIDANCE_TILE]: 'red_grey',
};

export const decide = (name: ExperimentName, own: Decisions) => own[name] ?? defaults[name] ?? 'on';
