import { useQueryClient } from '@tanstack/react-query';
import { useRedirect } from 'design/navigation/useRedirect';
import { usePlatformStatus } from '../network/provider';
import { refetchPlatform } from '../network/provider/platformKeys';

/**
 * Calls `onDenied` if the customer has no access, but only once the platform has responded. Until
 * then, returns the loading or error state for the screen.
 */
export function useAccessCheck(isAllowed: boolean, onDenied: () => void) {
  const queryClient = useQueryClient();
  const status = usePlatformStatus();
  useRedirect(onDenied, !isAllowed && status === 'known');

  return {
    isLoading: !isAllowed && status !== 'failed',
    isError: !isAllowed && status === 'failed',
    retry: () => refetchPlatform(queryClient),
  };
}
