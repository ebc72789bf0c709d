import { errors } from 'config/copy/homeWifi/errors';
import { ResultUnknown } from 'core/changes/makeChange';

type Change = { isPending: boolean; error?: unknown };

export const isUnsettled = ({ isPending, error }: Change) =>
  isPending || error instanceof ResultUnknown;

/**
 * Returns the alert to show before the customer leaves a form with unsaved changes. Usually the
 * text comes from the pod and says that nothing will be saved. While the result of a change is
 * unknown, the alert says so instead.
 */
export const getLeaveAlert = (podKey: string, ...changes: readonly Change[]) => ({
  podKey,
  ...(changes.some(isUnsettled) && errors.leavingWithUnknownResult),
});
