import { useQueryClient } from '@tanstack/react-query';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useEffect, useState } from 'react';

/** Leaves the other gates of a start enough time to keep the whole wait under 30 seconds. */
export const LOGO_TIMEOUT = 15_000;

const noResponse = new Error('No response to the profile request');

/**
 * Returns an error once the logo has waited too long for the customer's profile. The request goes
 * on, and a late response still opens the app.
 */
export function useProfileDeadline() {
  const queryClient = useQueryClient();
  const { isPending, isPaused } = useUserProfileQuery({});
  const isAwaited = isPending && !isPaused;
  const [isOverdue, setIsOverdue] = useState(false);
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt has the whole time.
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => setIsOverdue(true), LOGO_TIMEOUT);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isAwaited, attempt]);

  function retry() {
    setAttempt(attempt + 1);
    // A plain refetch would join the request that has had no response.
    queryClient.resetQueries({ queryKey: useUserProfileQuery.getKey({}) });
  }

  return { overdue: isOverdue ? noResponse : undefined, retry };
}
