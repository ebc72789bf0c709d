import { useRemoteSetting } from 'config/remote';
import { RagStatusType } from 'core/gateway/schema';
import { useServiceCheckerQuery } from 'core/operations/homeWifi/serviceChecker.generated';
import {
  ServiceChecker,
  ServiceCheckerState,
  type ServiceStatus,
  selectServiceChecker,
} from './ServiceChecker';

const unknown = new ServiceChecker();

/**
 * Returns the result of the last service check. If the operator has switched the service checker off,
 * the status is grey even if a result is cached.
 */
export function useServiceCheck() {
  const enabled = useRemoteSetting('DYNAMIC_SERVICE_CHECKER');
  const query = useServiceCheckerQuery({}, { select: selectServiceChecker, enabled });
  const check = (enabled && query.data) || unknown;
  const isLoading = enabled && query.isLoading;
  let status: ServiceStatus = isLoading ? ServiceCheckerState.Pending : check.ragStatus;
  // If no newer result can be fetched, the customer's broadband may have failed since the last one.
  const isOutdated = query.isError || query.isPaused;
  if (isOutdated && status === RagStatusType.Green) status = RagStatusType.Grey;

  return { check, status, isLoading, isSettled: enabled && !query.isPending };
}
