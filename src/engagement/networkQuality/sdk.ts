import { measurement } from 'platform/measurement';
import { logFailure } from './logFailure';

export const getGUID = () => measurement.getGUID().catch(logFailure('Umlaut: Failed to get GUID'));

/** Returns undefined if the SDK cannot report its state. */
export const isSDKEnabled = () =>
  measurement.isSDKEnabled().catch(logFailure('Umlaut: Failed to get SDK status '));

/** Returns whether the state has changed. If the SDK cannot report its state, it counts as on. */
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
