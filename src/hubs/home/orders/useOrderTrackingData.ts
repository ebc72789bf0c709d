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
import type { useCustomerGuidanceAndActions } from '../guidance/useCustomerGuidanceAndActions';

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

type Highlights = Pick<ReturnType<typeof useCustomerGuidanceAndActions>, 'data' | 'isLoading'>;

export function useOrderTrackingData(highlights: Highlights) {
  const enabled = useAppSelector(({ auth }) => Boolean(auth.tokens?.partyID));
  const { data, isLoading } = useOrdersDataQuery({}, { enabled });
  const [orders, scheduled, unscheduled] = useExperiments([
    ExperimentNames.ENABLE_MY_ORDERS_EXPERIMENT,
    ExperimentNames.ENABLE_SCHEDULED_VISITS_EXPERIMENT,
    ExperimentNames.ENABLE_UNSCHEDULED_VISITS_EXPERIMENT,
  ]);
  const showsUpdates = useRemoteSetting('FEATURE_FLAG_SHOW_CUSTOMER_GUIDANCE');
  const { customerActions, customerGuidance } = highlights.data;
  // If the updates are switched off, nothing can have moved there.
  const haveMoved = (experiments: (typeof orders)[], kinds: string[]) => {
    const areIn = (list: readonly { id?: string }[]) =>
      list.some(({ id = '' }) => kinds.includes(id));
    const isOn = experiments.some((experiment) => experiment?.isDecisionOn);
    // Even if its experiment is on, an order is not among the updates while a payment is missing, because a
    // customer takes part in only one of these experiments. A visit then has an action card instead.
    const haveOtherPlace = highlights.isLoading || areIn(customerActions);
    return showsUpdates && (areIn(customerGuidance) || (isOn && haveOtherPlace));
  };

  return {
    enableOrderTrackingTile: shouldTrackOrders(data?.me?.orders, {
      orders: haveMoved([orders], [IN_FLIGHT_ORDERS_ID]),
      visits: haveMoved(
        [orders, scheduled, unscheduled],
        [SCHEDULED_VISITS_ID, UNSCHEDULED_VISITS_ID],
      ),
    }),
    isLoading,
  };
}
