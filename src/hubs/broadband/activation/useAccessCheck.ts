import { useIsFetching, useQueryClient } from '@tanstack/react-query';
import { useRedirect } from 'design/navigation/useRedirect';
import { usePlatformStatus } from '../network/provider';
import { platformKeys, refetchPlatform } from '../network/provider/platformKeys';

/**
 * Calls `onDenied` if the customer has no access, but only once the platform has responded. Until
 * then, returns the loading or error state for the screen. An outdated response is not enough: a link
 * often opens the screen right after the customer has got access.
 */
export function useAccessCheck(isAllowed: boolean, onDenied: () => void) {
  const queryClient = useQueryClient();
  const status = usePlatformStatus();
  const isRefetching = useIsFetching({
    predicate: ({ queryKey: [name] }) => platformKeys.some((key) => key[0] === name),
  });
  useRedirect(onDenied, !isAllowed && status === 'known' && !isRefetching);

  return {
    isLoading: !isAllowed && status !== 'failed',
    isError: !isAllowed && status === 'failed',
    retry: () => refetchPlatform(queryClient),
  };
}
