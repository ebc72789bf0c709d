import { KovaRemoteConfig } from 'config/remote';
import { readNames } from 'config/remote/documents/names';
import { useLogger } from 'core/logger/useLogger';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { convertErrorToString } from 'helpers/describeFailure';
import { ExperimentDecisions } from './ExperimentNames';

/** The experiments that the operator has switched off for everyone. */
export function useDisabledExperiments(): string[] {
  const logger = useLogger();
  return readNames(KovaRemoteConfig.DISABLED_EXPERIMENTS, (failure) => {
    // Readable JSON that is no list simply disables nothing.
    if (!(failure instanceof SyntaxError)) return;
    logger.error({
      message: 'Error when reading disabled_experiments from Remote Config',
      custom: { errorMessage: convertErrorToString(failure) },
    });
  });
}

/** Whether the operator may learn that the customer has met an experiment. */
export function useCheckTrackingConsent(): boolean {
  const { adobeAnalyticsConsent, optimizelyConsent } = useAppSelector(selectUserConsents);
  if (!KovaRemoteConfig.REQUIRE_USER_CONSENT_TO_VIEW_EXPERIMENTS) return true;
  return adobeAnalyticsConsent === true && optimizelyConsent;
}

/** A disabled experiment still tells its decision, but is never on. */
export function evaluateDecision(
  name: string,
  decision: string | null | undefined,
  disabled: readonly string[],
) {
  const isRemotelyDisabled = disabled.includes(name);
  return {
    decision: decision ?? undefined,
    isRemotelyDisabled,
    isDecisionOn: decision === ExperimentDecisions.ON && !isRemotelyDisabled,
  };
}
