import { type Query, useQueryClient } from '@tanstack/react-query';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useCorvAdvancedSecurityQuery } from 'core/operations/homeWifi/corvAdvancedSecurity.generated';
import { useServiceCheckerQuery } from 'core/operations/homeWifi/serviceChecker.generated';
import { useCorvContext } from '../network/provider';
import { platformKeys } from '../network/provider/platformKeys';

/**
 * Returns the function for pull-to-refresh. It refetches the home network and then the service
 * status.
 */
export function useRefreshBroadband() {
  const queryClient = useQueryClient();
  const { isCorvaneCustomer, isHubReady } = useCorvane();
  const { corvQueryKey } = useCorvContext();

  return async () => {
    // The tab cannot show the home network until the platform queries have succeeded, so retry
    // those that have failed. Also ask again whether a new hub is online. The app itself stops asking
    // after half an hour.
    const awaitsHub = isCorvaneCustomer && !isHubReady;
    for (const queryKey of platformKeys) {
      const predicate = ({ state }: Query) => awaitsHub || state.status === 'error';
      queryClient.refetchQueries({ queryKey, predicate });
    }
    const homeKeys = isCorvaneCustomer ? [corvQueryKey, useCorvAdvancedSecurityQuery.getKey()] : [];
    for (const queryKey of [...homeKeys, useServiceCheckerQuery.getKey()]) {
      await queryClient.invalidateQueries({ queryKey });
    }
  };
}
