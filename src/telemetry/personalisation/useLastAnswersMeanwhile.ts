import { replaceEqualDeep, skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { useEffect, useEffectEvent, useState } from 'react';
import type { TargetState } from './createTarget';

const nothing: TargetState['held'] = [];

/**
 * The service is asked late in a start. Until it has answered, the answers of the last visit hold.
 * They lie in the query cache, so they are stored, and forgotten, with all others.
 */
export function useLastAnswersMeanwhile(state: TargetState): TargetState {
  const queryClient = useQueryClient();
  const hasConsent = useAppSelector((app) => selectUserConsents(app).adobeTargetConsent);
  const customerId = useAppSelector(({ auth }) => auth.tokens?.profile?.tracking_id);
  const queryKey = ['Personalisation', customerId];
  const { data: last } = useQuery<TargetState['held']>({ queryKey, queryFn: skipToken });

  const answers = state.isLoading || state.isError ? undefined : state.held;
  const [hasAnswered, setHasAnswered] = useState(false);
  if (answers && !hasAnswered) setHasAnswered(true);

  const remember = useEffectEvent(() => queryClient.setQueryData(queryKey, answers));
  useEffect(() => {
    if (answers) remember();
  }, [answers]);

  const isStandingIn = !hasAnswered && !!last;
  const current = isStandingIn ? (hasConsent ? last : nothing) : state.held;
  // Most often the service says what it said last time, and nobody need draw again.
  const [shown, setShown] = useState(current);
  const held = replaceEqualDeep(shown, current);
  if (held !== shown) setShown(held);

  return { ...state, held, isLoading: state.isLoading && !isStandingIn };
}
