import { ExperimentAudiences, ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperimentWithAudience } from 'telemetry/experiments/useExperimentWithAudience';

/** Whether the updates stand above the hero. Only customers who have some take part. */
export function useGuidancePlacement(hasGuidance: boolean) {
  const { isDecisionOn, isLoading } = useExperimentWithAudience({
    name: ExperimentNames.CHANGE_GUIDANCE_RAIL_PLACEMENT,
    audience: hasGuidance ? ExperimentAudiences.HAS_CUSTOMER_GUIDANCE : undefined,
    enabled: hasGuidance,
  });
  return { isAboveHero: isDecisionOn, isLoading };
}
