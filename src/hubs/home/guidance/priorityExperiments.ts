import { reject } from 'helpers/reject';
import { ExperimentAudiences, ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import {
  FAILED_PAYMENT_TILE_ID,
  type Highlight,
  IN_FLIGHT_ORDERS_ID,
  SCHEDULED_VISITS_ID,
  UNSCHEDULED_VISITS_ID,
} from './highlights';

type Kind = Pick<Highlight, 'id'>;

/**
 * Each experiment shows one kind of highlight as an update instead of an action card. The most
 * urgent kind comes first.
 */
export const PRIORITY_EXPERIMENTS = [
  {
    name: ExperimentNames.ENABLE_MISSED_PAYMENT_IN_EXPERIENCE_TRACKER_V2,
    audience: ExperimentAudiences.MISSED_PAYMENT_CUSTOMER,
    guidanceKey: FAILED_PAYMENT_TILE_ID,
  },
  {
    name: ExperimentNames.ENABLE_MY_ORDERS_EXPERIMENT,
    audience: ExperimentAudiences.IN_FLIGHT_ORDERS,
    guidanceKey: IN_FLIGHT_ORDERS_ID,
  },
  {
    name: ExperimentNames.ENABLE_SCHEDULED_VISITS_EXPERIMENT,
    audience: ExperimentAudiences.IN_FLIGHT_VISITS_SCHEDULED,
    guidanceKey: SCHEDULED_VISITS_ID,
  },
  {
    name: ExperimentNames.ENABLE_UNSCHEDULED_VISITS_EXPERIMENT,
    audience: ExperimentAudiences.IN_FLIGHT_VISITS_UNSCHEDULED,
    guidanceKey: UNSCHEDULED_VISITS_ID,
  },
] as const;

/** These kinds are shown as updates only if their experiment is on. */
const inFlightKinds = [IN_FLIGHT_ORDERS_ID, SCHEDULED_VISITS_ID, UNSCHEDULED_VISITS_ID];

/** Returns the first experiment that applies. A customer takes part in only one. */
export const getPriorityExperiment = (guidance: readonly Kind[], disabled: readonly string[]) =>
  PRIORITY_EXPERIMENTS.find(
    ({ name, guidanceKey }) =>
      !disabled.includes(name) && guidance.some(({ id }) => id === guidanceKey),
  );

/**
 * Makes sure that no kind of highlight is in both lists. A kind that is in both stays an action,
 * unless its experiment is on.
 */
export function placeHighlights<Action extends Kind, Guidance extends Kind>(
  offered: { customerActions: readonly Action[]; customerGuidance: readonly Guidance[] },
  priority?: { guidanceKey: string; isOn: boolean },
) {
  const isPriority = ({ id }: Kind) => id === priority?.guidanceKey;
  const actions = reject(
    offered.customerActions,
    (action) => isPriority(action) && !!priority?.isOn,
  );
  const taken = [...inFlightKinds, ...actions.map(({ id }) => id)];
  const guidance = offered.customerGuidance.filter((entry) =>
    isPriority(entry) ? priority?.isOn : !taken.includes(entry.id),
  );
  return { actions, guidance };
}
