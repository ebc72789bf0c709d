import { useServiceCheckerQuery } from 'core/operations/homeWifi/serviceChecker.generated';
import {
  ServiceChecker,
  ServiceCheckerState,
  type ServiceStatus,
  selectServiceChecker,
} from './ServiceChecker';

const unknown = new ServiceChecker();

/** The last check of the customer's services. Switched off, it is grey whatever the cache holds. */
export function useServiceCheck({ enabled = true } = {}) {
  const query = useServiceCheckerQuery({}, { select: selectServiceChecker, enabled });
  const check = (enabled && query.data) || unknown;
  const isLoading = enabled && query.isLoading;
  const status: ServiceStatus = isLoading ? ServiceCheckerState.Pending : check.ragStatus;

  return { check, status, isLoading, isSettled: enabled && !query.isPending };
}
