import { KovaEnvironmentVariables } from 'config/settings';
import { isTrue } from 'helpers/values';

/** Developers' screens exist only in builds made for them. */
export const isDebugEnabled = () =>
  isTrue(KovaEnvironmentVariables.getValue('FEATURE_DEBUG_ENABLED'));
