import { KovaRemoteConfig } from 'config/remote';
import { type CapabilityDetail, useCapabilityDetail } from 'content/queries/useCapabilityDetail';
import { elements } from 'helpers/analyticsKeys';
import { ExperimentAudiences, ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperimentWithAudience } from 'telemetry/experiments/useExperimentWithAudience';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';

export type Deal = NonNullable<ReturnType<typeof readDeal>>;

/**
 * Returns undefined if the heading, body, button label or URL is missing. The picture is optional.
 */
function readDeal(detail?: CapabilityDetail | null) {
  const { heading, body_text: body, ctas, media } = detail?.common ?? {};
  const { text, url } = ctas?.[0] ?? {};
  if (!heading || !body || !text || !url) return undefined;
  return { heading, body, ctaText: text, url, image: media?.[0] };
}

/** Returns the new contract that the operator offers this customer. */
export function useRecontractingDeal() {
  const { getIndividualTargetContent, isLoading: isChoosing } = useTarget();
  const choice = getIndividualTargetContent(adobeTargetLocations.productSettingsRecontract);
  const detail = useCapabilityDetail(`${choice}-card`, { enabled: Boolean(choice) });
  const deal = readDeal(detail.data);

  const experiment = useExperimentWithAudience({
    name: ExperimentNames.SHOW_RECONTRACTING_COMPONENT,
    audience: deal && ExperimentAudiences.RECONTRACT_ELIGIBLE_CUSTOMER,
    // Requesting the decision counts as an exposure, so wait until the audience is known.
    enabled: !isChoosing && (!choice || detail.isFetched),
  });

  return {
    deal,
    isOn: experiment.isDecisionOn && KovaRemoteConfig.FEATURE_FLAG_ENABLE_RECONTRACTING_COMPONENT,
    analyticsElement: `${elements.recontracting}-${choice ?? ''}`,
  };
}
