import { useMutation, useQueryClient } from '@tanstack/react-query';
import { offerSignIn } from 'core/session/endedSession';
import { SignedOut } from 'core/session/sendForCustomer';
import { useEffect, useEffectEvent, useState } from 'react';
import { type Change, findLostChange, makeChange, type Outcome } from './makeChange';
import { readChange } from './storedChanges';
import { getChangeKey, useIsChanging } from './useIsChanging';

type Options<Variables, Sent, Result> = Change<Variables, Sent, Result> & {
  /**
   * Distinguishes two changes with the same name, such as saving and deleting the same thing. They
   * wait for each other, but each has its own pending state.
   */
  kind?: string;
  /** Called when a response is missing, before the app finds out whether the change was made. */
  onCheck?: () => void;
  /**
   * Called once the change has been made, also if that was found out late or after a restart. The
   * change stays pending until the returned promise resolves.
   */
  onSuccess?: (outcome: Outcome<Sent, Result>) => unknown;
  /** Not called after a sign-out. */
  onError?: (failure: unknown, variables: Variables) => unknown;
};

/**
 * Makes a change for the customer, once and from current data. All components that use the same
 * name share one pending state, so a form that is opened again shows that its change is under way.
 * While that is so, further presses do nothing.
 *
 *     const join = useChange({
 *       name: 'join VIP',
 *       isOnce: true,
 *       prepare: async () => ({ eTag: (await refetchNow(status)).eTag }),
 *       send: ({ eTag }) => register(eTag),
 *       isMade: async () => (await refetchNow(status)).isMember,
 *       onSuccess: openWelcomeScreen,
 *       onError: mutationErrorAlertDialog,
 *     });
 *     <SpinnerOverlayButton isActive={join.isPending} onPress={() => join.mutate()} … />
 */
export function useChange<Variables = void, Sent = Variables, Result = unknown>({
  kind = 'edit',
  onCheck,
  onSuccess,
  onError,
  ...change
}: Options<Variables, Sent, Result>) {
  const { name, isOnce } = change;
  const queryClient = useQueryClient();
  const [isChecking, setIsChecking] = useState(false);
  const mutationKey = getChangeKey(name, kind);
  const startCheck = () => {
    setIsChecking(true);
    onCheck?.();
  };
  const common = {
    mutationKey,
    // While offline, a paused mutation would be sent hours later.
    networkMode: 'always',
    // The variables may hold a Wi-Fi password, so they are discarded when the screen unmounts.
    gcTime: 0,
    onSettled: () => setIsChecking(false),
  } as const;

  const mutation = useMutation({
    ...common,
    mutationFn: (variables: Variables) => makeChange(change, variables, startCheck),
    onSuccess: (outcome) => onSuccess?.(outcome),
    onError(failure, variables) {
      if (failure instanceof SignedOut) return;
      offerSignIn();
      return onError?.(failure, variables);
    },
  });

  const { mutate: search } = useMutation({
    ...common,
    mutationFn: () => findLostChange(change),
    onSuccess: (lost) => lost && onSuccess?.({ sent: lost.sent }),
  });
  const findLost = useEffectEvent(() => {
    startCheck();
    search();
  });
  useEffect(() => {
    if (isOnce) readChange(name).then((change) => change && findLost());
  }, [isOnce, name]);

  return {
    ...mutation,
    mutate(variables: Variables) {
      if (!queryClient.isMutating({ mutationKey })) mutation.mutate(variables);
    },
    isPending: useIsChanging(name, kind),
    /** True while a response is missing, and the app finds out whether the change was made. */
    isChecking,
  };
}
