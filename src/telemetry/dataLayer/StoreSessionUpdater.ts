import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'core/store';
import { selectExperiments } from 'core/store/experimentationSlice';
import { NON_SCREEN_LOCATIONS } from 'helpers/events';
import { isDefined } from 'helpers/values';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useSessionUpdate } from './useSessionUpdate';

/**
 * The parts of the store that are copied to the session context, in the order in which changes are
 * reported.
 */
const observedFields: Record<string, (state: RootState) => unknown> = {
  authenticated: ({ user }) => user.isAuthenticated,
  canAccessApp: ({ user }) => user.canAccessApp,
  canAccessAppOverride: ({ user }) => user.canAccessAppOverride,
  partyIDPresent: ({ auth }) => Boolean(auth.tokens?.partyID),
  sessionId: ({ auth }) => auth.gsmSessionId,
  customerTrackingId: ({ auth }) => auth.tokens?.profile?.tracking_id,
  locale: ({ user }) => user.locale,
  identityPrimeAuthActions: createSelector([({ user }: RootState) => user.actions], (actions) =>
    actions?.map(({ name }) => name).filter(Boolean),
  ),
  sourcePointPermissions: ({ user }) => user.consents,
  namedUserId: ({ auth }) => auth.tokens?.airshipUserId,
  experiments: selectExperiments,
  oAuth2TokensPresent: ({ auth }) => Boolean(auth.oAuth2Tokens),
  legacyTokenPresent: ({ auth }) => Boolean(auth.tokens?.oauth),
};

/**
 * Returns the ids that identify the customer. They are reported together, so that a new customer
 * never appears with the previous customer's session.
 */
const selectIds = ({ auth }: RootState) => ({
  customerTrackingId: auth.tokens?.profile?.tracking_id,
  sessionId: auth.gsmSessionId ?? '',
  namedUserId: auth.tokens?.airshipUserId ?? '',
});

/**
 * Copies changes of the store to the session context. If a value disappears from the store, the
 * session context keeps the last one.
 */
export function StoreSessionUpdater() {
  const store = useStore<RootState>();
  const update = useSessionUpdate(NON_SCREEN_LOCATIONS.STORE_SESSION_UPDATER);

  useEffect(() => {
    const reported = new Map<string, unknown>();
    let lastCustomer: string | undefined;
    const report = () => {
      const state = store.getState();
      const ids = selectIds(state);
      const customer = ids.customerTrackingId ?? lastCustomer;
      // A customer without a loyalty tier never reports one, so clear the previous customer's tier.
      if (lastCustomer && customer !== lastCustomer) update({ ...ids, vipTier: '' });
      lastCustomer = customer;

      for (const [field, select] of Object.entries(observedFields)) {
        const value = select(state);
        if (value === reported.get(field)) continue;
        reported.set(field, value);
        if (isDefined(value)) update({ [field]: value });
      }
    };
    report();
    return store.subscribe(report);
  }, [store, update]);

  return null;
}
