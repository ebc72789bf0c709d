import { useQueryClient } from '@tanstack/react-query';
import { useQuery } from 'core/gateway/cache/useQuery';
import { type RootState, useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { personalisation } from 'platform/personalisation';
import type { Proposition } from 'platform/personalisation/port';
import { type PropsWithChildren, useCallback, useEffect, useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import { createTarget } from './createTarget';
import { TargetContext, type TargetLocation } from './useTarget';

const nothing: readonly TargetLocation[] = [];

/**
 * Provides the content that the personalisation service chose for the customer. The query cache
 * holds it: the content of the last visit is shown at once, and what the customer does outside the
 * app can change it.
 */
export function TargetProvider({ children }: PropsWithChildren) {
  const { getState } = useStore<RootState>();
  const queryClient = useQueryClient();
  const customerId = useAppSelector(({ auth }) => auth.tokens?.profile?.tracking_id) ?? '';
  const hasConsent = useAppSelector((app) => selectUserConsents(app).adobeTargetConsent);
  const target = useMemo(
    () => createTarget(customerId, queryClient, getState),
    [customerId, queryClient, getState],
  );
  const isSignedIn = useAppSelector(({ user }) => user.isAuthenticated);
  // Undefined until `setTargetData` is called after the sign-in.
  const [isEnabled, setIsEnabled] = useState<boolean>();
  const { data, isFetched } = useQuery({
    ...target.query,
    enabled: Boolean(isSignedIn && isEnabled && hasConsent),
  });

  // Has no dependency list on purpose: after every render, the kit must forget the propositions that
  // it has cached.
  useEffect(() => personalisation.clearCachedPropositions());
  useEffect(() => personalisation.subscribeToPropositions(reportFirstOffers), []);
  useEffect(() => {
    if (!isSignedIn) return;
    return () => {
      setIsEnabled(undefined);
      personalisation.setCustomerId('');
    };
  }, [isSignedIn]);

  const locations = (hasConsent && data) || nothing;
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

  const setTargetData = useCallback(
    (enabled: boolean) => {
      const { adobeTargetConsent } = selectUserConsents(getState());
      setIsEnabled(enabled && adobeTargetConsent);
      // Deletes the content from the last visit.
      if (!adobeTargetConsent) queryClient.resetQueries(target.query);
    },
    [getState, queryClient, target],
  );

  const isMissing = data === undefined;
  const value = useMemo(
    () => ({
      ...readers,
      ...target.writers,
      setTargetData,
      isLoading: isMissing && !isFetched && isEnabled !== false,
      isError: isMissing && isFetched,
    }),
    [readers, target, setTargetData, isMissing, isFetched, isEnabled],
  );

  return <TargetContext value={value}>{children}</TargetContext>;
}

function reportFirstOffers(propositions: readonly Proposition[]) {
  for (const proposition of propositions) {
    const [first] = proposition.items;
    if (first) personalisation.reportOfferDisplayed(proposition, first);
  }
}
