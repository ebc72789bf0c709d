import { KovaRemoteConfig } from 'config/remote';
import type { ExperimentsInputPopulator } from 'core/gateway/schema';

/**
 * Returns the remote list of populators, which the experimentation service uses to determine
 * audiences. Does not validate the list.
 */
export function readPopulators(onFailure?: () => void): ExperimentsInputPopulator[] | undefined {
  if (!KovaRemoteConfig.FEATURE_FLAG_ENABLE_EXPERIMENT_POPULATORS) return undefined;
  try {
    return JSON.parse(KovaRemoteConfig.ACTIVE_EXPERIMENT_POPULATORS);
  } catch {
    onFailure?.();
    return undefined;
  }
}
