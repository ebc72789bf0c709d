import { useQueryClient } from '@tanstack/react-query';
import { useRedirect } from '../network/opening';
import { usePlatformAnswer } from '../network/provider';
import { askPlatformAgain } from '../network/provider/platformKeys';

/** Turns a customer away only on the platform's word. Gives the frame its state until then. */
export function useAdmission(isAllowed: boolean, turnAway: () => void) {
  const queryClient = useQueryClient();
  const answer = usePlatformAnswer();
  useRedirect(turnAway, !isAllowed && answer === 'known');

  return {
    isLoading: !isAllowed && answer !== 'failed',
    isError: !isAllowed && answer === 'failed',
    retry: () => askPlatformAgain(queryClient),
  };
}
