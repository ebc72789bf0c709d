import { clearStoredResponses } from 'core/gateway/offlineCache';
import { clearAuth } from 'core/store/authSlice';
import { actions as corvane } from 'core/store/corvaneSlice';
import { actions as portfolio } from 'core/store/portfolioSlice';
import { resetTandemPossibleState } from 'core/store/tandemPossibleSlice';
import { cookies } from 'platform/cookies';
import { storage } from 'platform/storage';
import type { SessionTools } from './tools';
import {
  DISMISSED_PARTY_ID_ACCOUNT_LINKING_FLOW,
  PENDING_BASKET_ADDITIONS,
} from './userStorageKeys';

type Step = () => unknown;

/**
 * Everything on the device that belongs to a customer. A sign-out goes through this list, and so
 * does a sign-in: the app may have been closed half-way, or have lost track of who was here.
 */
export const getCleanUpSteps = ({ store, save, getServices }: SessionTools): Step[] => [
  () => store.dispatch(clearAuth()),
  save,
  () => store.dispatch(portfolio.clearPortfolioData()),
  () => getServices().queryClient.clear(),
  clearStoredResponses,
  cookies.clear,
  () => storage.removeItem(DISMISSED_PARTY_ID_ACCOUNT_LINKING_FLOW),
  () => storage.removeItem(PENDING_BASKET_ADDITIONS),
  () => getServices().resetPushContact(),
  () => getServices().logOutOfChat(),
];

/** Resets what outlives a sign-out, such as a hub's activation, unless its own customer returns. */
export function resetPreviousCustomer({ store }: SessionTools, trackingId?: string) {
  if (trackingId && trackingId === store.getState().corvane.trackingId) return;
  store.dispatch(corvane.resetForCustomer(trackingId));
  store.dispatch(resetTandemPossibleState());
}

/** Begins all steps at once. Each runs, whatever becomes of the others. */
export const runAll = (steps: Step[]) => Promise.allSettled(steps.map(async (step) => step()));
