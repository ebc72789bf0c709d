import { errors } from 'config/copy/homeWifi/errors';

type Change = { isResultUnknown: boolean };

/**
 * Returns the alert to show before the customer leaves a form with unsaved changes. Usually the
 * text comes from the pod and says that nothing will be saved. While the result of a change is
 * unknown, the alert says so instead.
 */
export const getLeaveAlert = (podKey: string, ...changes: readonly Change[]) => ({
  podKey,
  ...(changes.some(({ isResultUnknown }) => isResultUnknown) && errors.leavingWithUnknownResult),
});
