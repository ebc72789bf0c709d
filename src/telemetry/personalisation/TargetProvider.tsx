import { useQueryClient } from '@tanstack/react-query';
import { useQuery } from 'core/gateway/cache/useQuery';
import { type RootState, useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { personalisation } from 'platform/personalisation';
import type { Proposition } from 'platform/personalisation/port';
import {
  type PropsWithChildren,
  useCallback,
  useEffect,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { useStore } from 'react-redux';
import { createTarget } from './createTarget';
import { TargetContext, type TargetLocation } from './useTarget';

const nothing: readonly TargetLocation[] = [];

type Contents = { data?: TargetLocation[]; isFetched: boolean };

type FetcherProps = {
  query: ReturnType<typeof createTarget>['query'];
  enabled: boolean;
  onChange(contents: Contents): void;
};

/** Fetches the content while it is enabled. Renders nothing. */
function Fetcher({ query, enabled, onChange }: FetcherProps) {
  const { data, isFetched } = useQuery({ ...query, enabled });
  useLayoutEffect(() => onChange({ data, isFetched }), [data, isFetched, onChange]);
  return null;
}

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
  const signInId = useAppSelector(({ user }) => user.signInId);
  // Undefined until `setTargetData` is called after the sign-in.
  const [isEnabled, setIsEnabled] = useState<boolean>();
  const [{ data, isFetched }, setContents] = useState<Contents>({ isFetched: false });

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
      setIsEnabled(enabled);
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
      isLoading: isMissing && !isFetched && (isEnabled ? hasConsent : isEnabled === undefined),
      isError: isMissing && isFetched,
    }),
    [readers, target, setTargetData, isMissing, isFetched, isEnabled, hasConsent],
  );

  return (
    <TargetContext value={value}>
      {/* Each sign-in has its own query cache, but `useQuery` keeps that of its first render. This
      provider outlasts the sign-out, so the key renders the hook anew. */}
      <Fetcher
        key={signInId}
        query={target.query}
        enabled={Boolean(isSignedIn && isEnabled && hasConsent)}
        onChange={setContents}
      />
      {children}
    </TargetContext>
  );
}

function reportFirstOffers(propositions: readonly Proposition[]) {
  for (const proposition of propositions) {
    const [first] = proposition.items;
    if (first) personalisation.reportOfferDisplayed(proposition, first);
  }
}
