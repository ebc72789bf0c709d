import { type OrdersDataQuery, useOrdersDataQuery } from 'core/operations/ordersData.generated';
import { useAppSelector } from 'core/store';
import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperiments } from 'telemetry/experiments/useExperiment';

type Orders = NonNullable<OrdersDataQuery['me']>['orders'];

/** What the experiments have moved to the customer's updates. */
type Elsewhere = { orders: boolean; visits: boolean };

export function shouldTrackOrders(orders: Orders | undefined, elsewhere: Elsewhere) {
  if (!orders?.length || elsewhere.orders) return false;
  const areAllVisits = orders.every(({ events }) =>
    events?.every(({ type }) => type?.toLowerCase() === 'visit'),
  );
  return !(elsewhere.visits && areAllVisits);
}

export function useOrderTrackingData() {
  const enabled = useAppSelector(({ auth }) => Boolean(auth.tokens?.partyID));
  const { data, isStale, isLoading, refetch } = useOrdersDataQuery({}, { enabled });
  const [orders = false, ...visits] = useExperiments([
    ExperimentNames.ENABLE_MY_ORDERS_EXPERIMENT,
    ExperimentNames.ENABLE_SCHEDULED_VISITS_EXPERIMENT,
    ExperimentNames.ENABLE_UNSCHEDULED_VISITS_EXPERIMENT,
  ]).map((experiment) => experiment?.isDecisionOn);

  return {
    enableOrderTrackingTile: shouldTrackOrders(data?.me?.orders, {
      orders,
      visits: visits.includes(true),
    }),
    isStale,
    isLoading,
    refetchOrderTrackingData: refetch,
  };
}
