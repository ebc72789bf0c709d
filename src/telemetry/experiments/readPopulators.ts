import { KovaRemoteConfig } from 'config/remote';
import type { ExperimentsInputPopulator } from 'core/gateway/schema';

/** By what the service is to pick its audience. The operator's list is passed on unchecked. */
export function readPopulators(onFailure?: () => void): ExperimentsInputPopulator[] | undefined {
  if (!KovaRemoteConfig.FEATURE_FLAG_ENABLE_EXPERIMENT_POPULATORS) return undefined;
  try {
    return JSON.parse(KovaRemoteConfig.ACTIVE_EXPERIMENT_POPULATORS);
  } catch {
    onFailure?.();
    return undefined;
  }
}
