import { useRemoteSetting } from 'config/remote';
import { type OrdersDataQuery, useOrdersDataQuery } from 'core/operations/ordersData.generated';
import { useAppSelector } from 'core/store';
import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperiments } from 'telemetry/experiments/useExperiment';
import {
  IN_FLIGHT_ORDERS_ID,
  SCHEDULED_VISITS_ID,
  UNSCHEDULED_VISITS_ID,
} from '../guidance/highlights';
import type { CustomerGuidanceProps } from '../guidance/tiles';

type Orders = NonNullable<OrdersDataQuery['me']>['orders'];

/** Whether experiments have moved orders and visits from their own tile to "Your updates". */
type MovedToUpdates = { orders: boolean; visits: boolean };

export function shouldTrackOrders(orders: Orders | undefined, moved: MovedToUpdates) {
  if (!orders?.length || moved.orders) return false;
  const areAllVisits = orders.every(({ events }) =>
    events?.every(({ type }) => type?.toLowerCase() === 'visit'),
  );
  return !(moved.visits && areAllVisits);
}

export function useOrderTrackingData(updates: readonly CustomerGuidanceProps[]) {
  const enabled = useAppSelector(({ auth }) => Boolean(auth.tokens?.partyID));
  const { data, isLoading } = useOrdersDataQuery({}, { enabled });
  const [orders, scheduled, unscheduled] = useExperiments([
    ExperimentNames.ENABLE_MY_ORDERS_EXPERIMENT,
    ExperimentNames.ENABLE_SCHEDULED_VISITS_EXPERIMENT,
    ExperimentNames.ENABLE_UNSCHEDULED_VISITS_EXPERIMENT,
  ]);
  const showsUpdates = useRemoteSetting('FEATURE_FLAG_SHOW_CUSTOMER_GUIDANCE');
  // An order or a visit among the updates has moved, whatever the stored decision is. That decision
  // loads late, and without consent it is not the one for customers with an order or a visit. If the
  // updates are switched off, nothing can have moved there.
  const isMoved = (experiment: typeof orders, kind: string) =>
    showsUpdates && (experiment?.isDecisionOn || updates.some(({ id }) => id === kind));

  return {
    enableOrderTrackingTile: shouldTrackOrders(data?.me?.orders, {
      orders: isMoved(orders, IN_FLIGHT_ORDERS_ID),
      visits:
        isMoved(scheduled, SCHEDULED_VISITS_ID) || isMoved(unscheduled, UNSCHEDULED_VISITS_ID),
    }),
    isLoading,
  };
}
