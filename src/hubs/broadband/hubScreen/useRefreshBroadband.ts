import { useQueryClient } from '@tanstack/react-query';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useCorvAdvancedSecurityQuery } from 'core/operations/homeWifi/corvAdvancedSecurity.generated';
import { useServiceCheckerQuery } from 'core/operations/homeWifi/serviceChecker.generated';
import { useCorvContext } from '../network/provider';
import { platformKeys } from '../network/provider/platformKeys';

/** What a pull renews: the state of the home and of the line, one after the other. */
export function useRefreshBroadband() {
  const queryClient = useQueryClient();
  const { isCorvaneCustomer } = useCorvane();
  const { corvQueryKey } = useCorvContext();

  return async () => {
    // If these failed at the start, nothing of the home is shown until they are answered.
    for (const queryKey of platformKeys) {
      queryClient.refetchQueries({ queryKey, predicate: ({ state }) => state.status === 'error' });
    }
    const homeKeys = isCorvaneCustomer ? [corvQueryKey, useCorvAdvancedSecurityQuery.getKey()] : [];
    for (const queryKey of [...homeKeys, useServiceCheckerQuery.getKey()]) {
      await queryClient.invalidateQueries({ queryKey });
    }
  };
}
