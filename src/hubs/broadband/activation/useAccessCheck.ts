import { useQueryClient } from '@tanstack/react-query';
import { useRedirect } from '../network/opening';
import { usePlatformStatus } from '../network/provider';
import { refetchPlatform } from '../network/provider/platformKeys';

/** Turns a customer away only on the platform's word. Gives the frame its state until then. */
export function useAccessCheck(isAllowed: boolean, turnAway: () => void) {
  const queryClient = useQueryClient();
  const status = usePlatformStatus();
  useRedirect(turnAway, !isAllowed && status === 'known');

  return {
    isLoading: !isAllowed && status !== 'failed',
    isError: !isAllowed && status === 'failed',
    retry: () => refetchPlatform(queryClient),
  };
}
