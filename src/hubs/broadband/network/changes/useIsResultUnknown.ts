import { type MutationKey, useMutationState } from '@tanstack/react-query';
import { EarlierChangePending } from 'core/changes/makeOnce';
import { isResultUnknown } from 'core/gateway/failures';
import { useState } from 'react';

/** The key of a change, which can consist of several mutations. */
export const getChangeKey = (mutationKey: MutationKey) => ['networkChange', ...mutationKey];

/**
 * True while such a change is in flight, and after it has failed without a response. Includes
 * changes from a screen above this one, also once that screen has closed.
 */
export function useIsResultUnknown(mutationKey: MutationKey) {
  const [isUnknown, setIsUnknown] = useState(false);
  const latest = useMutationState({
    filters: { mutationKey: getChangeKey(mutationKey) },
    select: ({ state: { status, error } }) =>
      status === 'pending' || error instanceof EarlierChangePending || isResultUnknown(error),
  }).at(-1);
  if (latest !== undefined && latest !== isUnknown) setIsUnknown(latest);
  return isUnknown;
}
