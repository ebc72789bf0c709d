import { measurement } from 'platform/measurement';
import { logFailure } from './logFailure';

export const getGUID = () => measurement.getGUID().catch(logFailure('Umlaut: Failed to get GUID'));

/** Nothing when the kit does not say. */
export const isSDKEnabled = () =>
  measurement.isSDKEnabled().catch(logFailure('Umlaut: Failed to get SDK status '));

/** Answers whether it has switched. A kit that does not say counts as on. */
export async function setSDKEnabled(isEnabled: boolean) {
  if (isEnabled === ((await isSDKEnabled()) ?? true)) return false;
  try {
    await measurement.setSDKEnabled(isEnabled);
    return true;
  } catch (failure) {
    logFailure('Umlaut: Failed to set SDK status ')(failure);
    return false;
  }
}
