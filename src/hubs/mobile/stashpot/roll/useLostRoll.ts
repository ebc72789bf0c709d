import { useMutation } from '@tanstack/react-query';
import { findLostChange } from 'core/changes/makeOnce';
import { useEffect } from 'react';
import { type IsRolled, ROLL, type SentRoll } from './useRollDataToPlan';

/**
 * Finds a roll that was made although its response was lost, for example because the app was closed.
 * Searches when the sheet opens, and again when `search` is called.
 */
export function useLostRoll(isRolled: IsRolled, onFound: (roll: SentRoll) => void) {
  const { mutate, isSuccess, isError } = useMutation({
    networkMode: 'always',
    mutationFn: () => findLostChange({ name: ROLL, isMade: isRolled }),
    onSuccess: (roll) => roll && onFound(roll),
  });
  useEffect(() => mutate(), [mutate]);
  return { search: () => mutate(), isSearching: !isSuccess && !isError };
}
