import { type ExperimentName, ExperimentNames } from 'telemetry/experiments/ExperimentNames';

type Decisions = Partial<Record<ExperimentName, string>>;

/** Experiments that are not listed here are "on". */
const everyone: Decisions = {
  [ExperimentNames.RAG_STATUS_GUIDANCE_TILE]: 'red_grey',
};

/** By customer id: decisions that differ from everyone else's. */
const byCustomer: Record<string, Decisions> = {
  niamh: { [ExperimentNames.ENABLE_MY_ORDERS_EXPERIMENT]: 'off' },
  sana: { [ExperimentNames.RAG_STATUS_GUIDANCE_TILE]: 'red' },
  jamie: {
    [ExperimentNames.ENABLE_VIP_TAB_BAR_BADGE]: 'off',
    [ExperimentNames.ENABLE_GUIDANCE_RAIL_PEEK_V2]: 'off',
  },
  // Sees the updates below Home's picture instead of above it.
  rhys: { [ExperimentNames.CHANGE_GUIDANCE_RAIL_PLACEMENT]: 'off' },
};

export const decide = (name: ExperimentName, customerId: string) =>
  byCustomer[customerId]?.[name] ?? everyone[name] ?? 'on';
