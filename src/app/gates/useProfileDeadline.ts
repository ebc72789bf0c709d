import { useQueryClient } from '@tanstack/react-query';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { abortHungQueries } from 'core/session/sendForCustomer';
import { LOGO_TIMEOUT } from 'helpers/timeLimits';
import { startTimeLimit } from 'platform/appState/startTimeLimit';
import { useEffect, useState } from 'react';

const noResponse = new Error('No response to the profile request');

/**
 * Returns an error if the customer's profile has not arrived in time. The request continues, and a
 * late response still opens the app.
 */
export function useProfileDeadline(isRefetching = false) {
  const queryClient = useQueryClient();
  const { isPending, isPaused } = useUserProfileQuery({});
  const isAwaited = (isPending || isRefetching) && !isPaused;
  const [isOverdue, setIsOverdue] = useState(false);
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt restarts the timer.
  useEffect(() => {
    if (!isAwaited) return;
    const cancel = startTimeLimit(LOGO_TIMEOUT, () => setIsOverdue(true));
    return () => {
      cancel();
      setIsOverdue(false);
    };
  }, [isAwaited, attempt]);

  function retry() {
    setAttempt(attempt + 1);
    // Reset the query, because a refetch would only wait for the request that has had no response.
    queryClient.resetQueries({ queryKey: useUserProfileQuery.getKey({}) });
    abortHungQueries();
  }

  return { overdue: isOverdue ? noResponse : undefined, retry };
}
