import { useRemoteSetting } from 'config/remote';
import { readNames } from 'config/remote/documents/names';
import { useLogger } from 'core/logger/useLogger';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { convertErrorToString } from 'helpers/describeFailure';
import { ExperimentDecisions } from './ExperimentNames';

/** Returns the experiments that the operator has disabled for everyone. */
export function useDisabledExperiments(): string[] {
  const logger = useLogger();
  return readNames(useRemoteSetting('DISABLED_EXPERIMENTS'), (failure) => {
    // Only log invalid JSON. Valid JSON that is not a list just disables no experiments.
    if (!(failure instanceof SyntaxError)) return;
    logger.error({
      message: 'Error when reading disabled_experiments from Remote Config',
      custom: { errorMessage: convertErrorToString(failure) },
    });
  });
}

/** True if the customer's exposure to experiments may be reported. */
export function useCheckTrackingConsent(): boolean {
  const { adobeAnalyticsConsent, optimizelyConsent } = useAppSelector(selectUserConsents);
  const needsConsent = useRemoteSetting('REQUIRE_USER_CONSENT_TO_VIEW_EXPERIMENTS');
  if (!needsConsent) return true;
  return adobeAnalyticsConsent === true && optimizelyConsent;
}

/**
 * Returns an experiment's decision, and whether the experiment is on. A disabled experiment keeps
 * its decision, but is never on.
 */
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
