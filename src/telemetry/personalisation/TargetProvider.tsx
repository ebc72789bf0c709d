import { type RootState, useAppSelector } from 'core/store';
import { personalisation } from 'platform/personalisation';
import type { Proposition } from 'platform/personalisation/port';
import { type PropsWithChildren, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { createTarget } from './createTarget';
import { useCachedTargetState } from './useCachedTargetState';
import { TargetContext } from './useTarget';

export function TargetProvider({ children }: PropsWithChildren) {
  const store = useStore<RootState>();
  const [target] = useState(() => createTarget(store.getState));
  const state = useSyncExternalStore(target.subscribe, target.getState);
  const { locations, isLoading, isError } = useCachedTargetState(state);
  const isSignedIn = useAppSelector(({ user }) => user.isAuthenticated);

  // Has no dependency list on purpose: after every render, the kit must forget the propositions that
  // it has cached.
  useEffect(() => personalisation.clearCachedPropositions());
  useEffect(() => personalisation.subscribeToPropositions(reportFirstOffers), []);
  // Deletes the customer's personalisation when they sign out.
  useEffect(() => (isSignedIn ? target.reset : undefined), [isSignedIn, target]);

  const readers = useMemo(() => {
    const getTargetData = (names: readonly string[]) => {
      const found = locations.filter(({ mbox }) => names.includes(mbox));
      target.markDisplayed(found);
      return found;
    };
    const getIndividualTargetData = (name: string) => {
      const found = locations.find(({ mbox }) => mbox === name);
      if (found) target.markDisplayed([found]);
      return found;
    };
    const getIndividualTargetContent = (name: string) => getIndividualTargetData(name)?.content;
    return { getTargetData, getIndividualTargetData, getIndividualTargetContent };
  }, [locations, target]);

  const value = useMemo(
    () => ({ ...readers, ...target.writers, isLoading, isError }),
    [readers, target, isLoading, isError],
  );

  return <TargetContext value={value}>{children}</TargetContext>;
}

function reportFirstOffers(propositions: readonly Proposition[]) {
  for (const proposition of propositions) {
    const [first] = proposition.items;
    if (first) personalisation.reportOfferDisplayed(proposition, first);
  }
}
