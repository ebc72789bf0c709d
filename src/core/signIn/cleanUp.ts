import { clearStoredResponses } from 'core/gateway/cache/offlineCache';
import {
  DISMISSED_PARTY_ID_ACCOUNT_LINKING_FLOW,
  SENT_CHANGES,
} from 'core/session/userStorageKeys';
import { clearAuth } from 'core/store/authSlice';
import { actions as corvane, selectLastCustomer } from 'core/store/corvaneSlice';
import { actions as portfolio } from 'core/store/portfolioSlice';
import { resetTandemPossibleState } from 'core/store/tandemPossibleSlice';
import { within } from 'helpers/within';
import { cookies } from 'platform/cookies';
import { downloads } from 'platform/downloads';
import { storage } from 'platform/storage';
import type { SessionTools } from './tools';

type Step = () => unknown;

/**
 * Returns the steps that delete everything on the device that belongs to a customer. They run at
 * each sign-out, and again before each sign-in, because the app may have been closed during the
 * sign-out, or may have lost the customer's session.
 */
export const getCleanUpSteps = ({ store, save, getServices }: SessionTools): Step[] => [
  () => store.dispatch(clearAuth()),
  // If storage is full, this makes room for the next step.
  clearStoredResponses,
  save,
  () => store.dispatch(portfolio.clearPortfolioData()),
  () => getServices().queryClient.clear(),
  cookies.clear,
  downloads.clear,
  () => storage.removeItem(DISMISSED_PARTY_ID_ACCOUNT_LINKING_FLOW),
  () => storage.removeItem(SENT_CHANGES),
  () => getServices().resetPushContact(),
  () => getServices().logOutOfChat(),
];

/**
 * Resets the state that survives a sign-out, such as a hub's activation, if a different customer
 * signs in.
 */
export function resetPreviousCustomer({ store }: SessionTools, trackingId?: string) {
  if (trackingId && trackingId === selectLastCustomer(store.getState())) return;
  store.dispatch(corvane.resetForCustomer(trackingId));
  store.dispatch(resetTandemPossibleState());
}

const STEP_TIMEOUT = 5000;

/**
 * Starts all steps at the same time. If one fails or does not end, the others still run, and the
 * customer can still sign in.
 */
export const runAll = (steps: Step[]) =>
  Promise.allSettled(steps.map((step) => within(STEP_TIMEOUT, (async () => step())())));
