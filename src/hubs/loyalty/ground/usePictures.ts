import { useMediaVariant } from 'content/queries';
import { LONGEST_WAIT } from 'core/useFirstLoad';
import { usePatience } from 'core/usePatience';

/** Pictures that a page waits for, but only so long. Later ones appear when they arrive. */
export function usePictures(keys: readonly string[]) {
  const { data, isLoading, refetch } = useMediaVariant(keys);
  const isPatient = usePatience(LONGEST_WAIT);
  return { data, isLoading: isLoading && isPatient, refetch };
}
