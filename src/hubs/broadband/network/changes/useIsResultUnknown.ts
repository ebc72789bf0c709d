import { type MutationKey, useMutationState } from '@tanstack/react-query';
import { EarlierChangePending } from 'core/changes/makeOnce';
import { isResultUnknown } from 'core/gateway/failures';
import { useState } from 'react';

/**
 * True while a request is in flight, and after it has failed without a response. Includes requests
 * from a screen above this one, such as a confirmation, also once that screen has closed.
 */
export function useIsResultUnknown(mutationKey: MutationKey) {
  const [isUnknown, setIsUnknown] = useState(false);
  const latest = useMutationState({
    filters: { mutationKey },
    select: ({ state: { status, error } }) =>
      status === 'pending' || error instanceof EarlierChangePending || isResultUnknown(error),
  }).at(-1);
  if (latest !== undefined && latest !== isUnknown) setIsUnknown(latest);
  return isUnknown;
}
