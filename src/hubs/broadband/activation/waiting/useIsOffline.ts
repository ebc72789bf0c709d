import { hasNoResponse } from 'core/gateway/failures';
import { useCorvActivatedQuery } from 'core/operations/homeWifi/corvActivated.generated';
import { useIsConnected } from 'platform/network/useIsConnected';

/**
 * True if the phone cannot reach the app's servers. The phone may have no network, or may be
 * connected to the new hub before the hub is online.
 */
export function useIsOffline() {
  const { isConnected } = useIsConnected();
  // Reads the cached result without sending a request, because `useHubActivation` already sends one
  // every minute.
  const { error } = useCorvActivatedQuery({}, { enabled: false });
  return !isConnected || hasNoResponse(error);
}
