import { hasNoResponse } from 'core/gateway/failures';
import { useCorvActivatedQuery } from 'core/operations/homeWifi/corvActivated.generated';
import { useIsConnected } from 'platform/network/useIsConnected';

/**
 * Whether nobody can tell how the hub is getting on. The phone may have no network, or one that
 * leads nowhere yet: the hub's own.
 */
export function useIsOffline() {
  const { isConnected } = useIsConnected();
  // Asked for elsewhere, each minute of the wait.
  const { error } = useCorvActivatedQuery({}, { enabled: false });
  return !isConnected || hasNoResponse(error);
}
